import { StyleSheet, Text } from 'react-native';

import { ButtonPair } from '@/components/buttons/ButtonPair';
import { LinkRow } from '@/components/buttons/LinkRow';
import { UIButton } from '@/components/buttons/UIButton';
import { RowSection } from '@/components/page/Section';
import { SUPPORT_EMAIL, SUPPORT_WHATSAPP_NUMBER, URL_FAQ } from '@/config';
import { openLink } from '@/platform/openLink';
import { whatsappChat } from '@/platform/whatsapp';
import { navigate } from '@/shell/navigation';
import { Page } from '@/shell/Page';
import { Colors, Texts } from '@/theme';

/** The ways to reach the operator's support. */
export const Help = () => (
  <Page title="Help" showNotifications={false}>
    <Text role="heading" style={styles.question}>
      Hello, How can we help?
    </Text>
    <RowSection>
      <LinkRow
        title="Ask us on Whatsapp"
        icon="logo-whatsapp"
        open={() => whatsappChat('Hi vantrel I need your help', SUPPORT_WHATSAPP_NUMBER)}
      />
      <LinkRow title="Request a callback" icon="headset" open={() => navigate('CallBackScreen')} />
    </RowSection>
    <ButtonPair>
      <UIButton
        text="Faq"
        size="large"
        onPress={() => navigate('Webview', { url: URL_FAQ, title: 'FAQs' })}
      />
      <UIButton text="Mail" type="outline" size="large" onPress={() => openLink(`mailto:${SUPPORT_EMAIL}`)} />
    </ButtonPair>
  </Page>
);

const styles = StyleSheet.create({
  question: { ...Texts.title, color: Colors.labelColor },
});
