import { StyleSheet, Text } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { HELPLINE_WHATSAPP_NUMBER } from '@/config';
import { whatsappChat } from '@/platform/whatsapp';
import { Page } from '@/shell/Page';
import { Colors, Texts } from '@/theme';
import { errorToast } from '@/utils/toasts';

import { Article, type Chapter } from '../page/Article';
import { Banner } from '../page/Banner';

const steps: Chapter[] = [
  {
    title: `1. Send HELP to ${HELPLINE_WHATSAPP_NUMBER} on WhatsApp`,
    lines: [
      `Your car has let you down? Send a message with the word “HELP” to our WhatsApp number ${HELPLINE_WHATSAPP_NUMBER}, wherever you are.`,
    ],
  },
  {
    title: '2. Choose Your Service',
    lines: ['We ask what you need: towing, repairs, help with the battery, a tyre change and more.'],
  },
  {
    title: '3. Share Your Location',
    lines: ['Share your current location, so that service providers nearby can come quickly.'],
  },
  {
    title: '4. Receive Service Quotes',
    lines: ['vantrel connects you with providers around you. Each quote says how far away the provider is.'],
  },
  {
    title: '5. Select Your Preferred Service',
    lines: [
      'Pick the provider that suits you, and help is on its way.',
      'vantrel is the breakdown assistance that you can depend on. One message is enough, at any hour. You are never stranded alone.',
    ],
  },
];

/** Explains the help by the roadside, which runs on WhatsApp. */
export function WhatsappService() {
  const openWhatsApp = async () => {
    const isOpen = await whatsappChat('HELP', HELPLINE_WHATSAPP_NUMBER);
    if (!isOpen) errorToast('Make sure WhatsApp is installed on your device');
  };
  return (
    <Page title="Whatsapp HELP" from="Back">
      <Banner file="assets/homepage/banners/whatsapp_service.png" />
      <Text role="heading" style={styles.heading}>
        Get Help Instantly with vantrel
      </Text>
      <UIButton text="Need Help" type="secondary" size="large" onPress={openWhatsApp} />
      <Article chapters={steps} />
    </Page>
  );
}

const styles = StyleSheet.create({
  heading: { ...Texts.title, textAlign: 'center', color: Colors.labelColor },
});
