import { useRef, useState } from 'react';

import { WebPage } from '@/components/page/WebPage';
import { LoadingMark } from '@/components/states/LoadingMark';
import { openLink } from '@/platform/openLink';
import { ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { readSiteAddress } from '@/utils/site';

/** Has the page tell its address whenever it changes, and hides what stands around the form. */
const TELL_ADDRESS = `
  (function () {
    const tell = () => window.ReactNativeWebView.postMessage(location.href);
    for (const name of ['pushState', 'replaceState']) {
      const change = history[name];
      history[name] = function () {
        const result = change.apply(history, arguments);
        tell();
        return result;
      };
    }
    window.addEventListener('popstate', tell);
    for (const part of ['site__header', 'site__footer']) {
      const element = document.querySelector('.' + part);
      if (element) element.style.display = 'none';
    }
  })();
`;

interface HostedFormProps<Result> {
  url: string;
  title: string;
  /** What the address of the page tells of a form that is complete. */
  resultOf: (address: string) => Result | undefined;
  /** Called once, however often the page moves on. */
  onComplete: (result: Result) => void;
}

/** A form of the operator's site for what the app has none of its own. */
export function HostedForm<Result>({ url, title, resultOf, onComplete }: HostedFormProps<Result>) {
  useRegisterScreen(ScreenNames.SERVICE_ADD_FORM_SERVICE);
  const heard = useRef(false);
  const [complete, setComplete] = useState(false);

  const onMessage = (address: string) => {
    const result = heard.current ? undefined : resultOf(address);
    if (result === undefined) return;
    heard.current = true;
    setComplete(true);
    onComplete(result);
  };
  return complete ? (
    <LoadingMark />
  ) : (
    <WebPage url={url} title={title} script={TELL_ADDRESS} mayFollow={mayFollow} onMessage={onMessage} />
  );
}

function mayFollow(url: string) {
  if (readSiteAddress(url)) return true;
  openLink(url);
  return false;
}
