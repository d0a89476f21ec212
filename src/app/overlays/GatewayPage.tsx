import { WebPage } from '@/components/page/WebPage';
import { openLink } from '@/platform/openLink';
import { errorToast } from '@/utils/toasts';

/** The page leads through those of banks; the apps that pay open outside. */
function mayFollow(url: string) {
  if (/^https?:/.test(url)) return true;
  openLink(url).then((opened) => {
    if (!opened) errorToast('No app on this phone can open that');
  }, console.warn);
  return false;
}

/** The payment gateway's own page. */
export const GatewayPage = (props: { url: string; onClose: () => void }) => (
  <WebPage title="Payment" mayFollow={mayFollow} {...props} />
);
