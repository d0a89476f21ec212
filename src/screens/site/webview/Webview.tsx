import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { WebPage } from '@/components/page/WebPage';
import { TAWK_URL, WEB_APP_URL } from '@/config';
import { registerScreen, ScreenNames } from '@/shell/analytics';
import type { ScreenProps } from '@/shell/routeParams';
import { SearchAndDrawerHeader } from '@/shell/SearchAndDrawerHeader';
import { Colors } from '@/theme';

/** The page brings a header and a footer of its own, which stand in the way inside the app. */
const HIDE_SITE_FRAME = `
  for (const selector of ['header', 'footer']) {
    const element = document.querySelector(selector);
    if (element) element.style.display = 'none';
  }
`;

/** Only the operator's site and its live chat: a link may not put a foreign page under the app's own header. */
const isOwnPage = (url: string) => url.startsWith(WEB_APP_URL) || url.startsWith(`${TAWK_URL}chat/`);

export function WebViewRedirect({ route }: ScreenProps<'Webview'>) {
  const { url, title } = route.params;
  useEffect(() => {
    registerScreen(ScreenNames.GENERAL_MENU);
  }, []);

  return (
    <View style={styles.page}>
      <SearchAndDrawerHeader showBack subTitle="Back" title={title} />
      {isOwnPage(url) && <WebPage url={url} title={title ?? 'Web page'} script={HIDE_SITE_FRAME} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
