import { useEffect, useRef } from 'react';

import type { WebFrameProps } from './WebFrame';

export function WebFrame({ url, title, onLoadEnd, onMessage }: WebFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  useEffect(() => {
    if (!onMessage) return;
    // The browser doesn't tell which page it was, so pages post their own address. Anybody can post here.
    const receive = ({ source, origin, data }: MessageEvent<unknown>) => {
      const isOurs = source === frame.current?.contentWindow && origin === new URL(url).origin;
      if (isOurs && typeof data === 'string') onMessage(data);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [url, onMessage]);

  return (
    <iframe
      ref={frame}
      src={url}
      title={title}
      // All that pages need, but not to put another page in the place of the app.
      sandbox="allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox allow-same-origin"
      onLoad={onLoadEnd}
      style={{ flex: 1, border: 0 }}
    />
  );
}
