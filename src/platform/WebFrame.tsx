import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

export interface WebFrameProps {
  url: string;
  /** The page's name for screen readers. */
  title: string;
  /** Runs in each page once it has loaded; browsers let nobody into a page of another site. */
  script?: string;
  /** The page has loaded, or won't. */
  onLoadEnd: () => void;
  /** Gets the address of a page that posts a message. */
  onMessage?: (address: string) => void;
  /**
   * Asked before the page is left for another one, or for an app. A browser lets nobody know; there, a page can only be
   * shut in.
   */
  mayFollow?: (url: string) => boolean;
  /** For pages that flicker when Android draws them in hardware. */
  softwareDrawn?: boolean;
}

/** A frame within a page may lead to an app, too. */
const staysInFrame = (url: string) => /^(https?|about|data|blob):/.test(url);

export function WebFrame({
  url,
  title,
  script,
  onLoadEnd,
  onMessage,
  mayFollow,
  softwareDrawn,
}: WebFrameProps) {
  return (
    <WebView
      style={styles.frame}
      source={{ uri: url }}
      accessibilityLabel={title}
      // Without a value at its end, iOS reports the script as failed.
      injectedJavaScript={script && `${script};true`}
      onLoadEnd={onLoadEnd}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.url)}
      // Otherwise nobody is asked about what isn't of the web.
      originWhitelist={mayFollow && ['*']}
      onShouldStartLoadWithRequest={({ url: next, isTopFrame }) =>
        // iOS also asks for the frames within the page; Android doesn't tell which it is.
        !mayFollow ||
        next === 'about:blank' ||
        (isTopFrame === false && staysInFrame(next)) ||
        mayFollow(next)
      }
      // Android would open what asks for a window of its own where nobody sees it. iOS takes this frame by itself.
      setSupportMultipleWindows={false}
      androidLayerType={softwareDrawn ? 'software' : 'none'}
    />
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
