import { WebPage } from '@/components/page/WebPage';
import { TAWK_URL } from '@/config';
import { openLink } from '@/platform/openLink';
import { ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { readSiteAddress } from '@/utils/site';

/** The page brings a header and a footer of its own, which stand in the way inside the app. */
const HIDE_SITE_FRAME = `
  for (const selector of ['header', 'footer']) {
    const element = document.querySelector(selector);
    if (element) element.style.display = 'none';
  }
`;

/** Only the operator's site and its live chat: a link may not put a foreign page under the app's own header. */
const isOwnPage = (url: string) => readSiteAddress(url) !== undefined || url.startsWith(`${TAWK_URL}chat/`);

/** A link within the page that leads elsewhere opens outside the app. */
function mayFollow(url: string) {
  if (isOwnPage(url)) return true;
  openLink(url);
  return false;
}

export function WebViewRedirect({ route }: ScreenProps<'Webview'>) {
  useRegisterScreen(ScreenNames.GENERAL_MENU);
  const { url, title } = route.params;
  return (
    <Page title={title} from="Back" scrolls={false}>
      {isOwnPage(url) && (
        <WebPage url={url} title={title ?? 'Web page'} script={HIDE_SITE_FRAME} mayFollow={mayFollow} />
      )}
    </Page>
  );
}
