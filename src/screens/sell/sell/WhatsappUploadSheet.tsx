import Ionicons from '@expo/vector-icons/Ionicons';
import type { RefObject } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { CloseMark } from '@/components/buttons/CloseMark';
import { UIButton } from '@/components/buttons/UIButton';
import { Image } from '@/components/media/Image';
import { Sheet, type SheetHandle } from '@/components/overlays/Sheet';
import { S3_URL } from '@/config';
import { askSignIn, openTab } from '@/shell/navigation';
import { useStore } from '@/store';
import { Colors, Texts } from '@/theme';

const steps = [
  '1.Login as Seller/Deler.',
  '2.Go To My Vehicles.',
  '3.Click on "Upload Using WhatsApp".',
  '4.Fill out the details.',
  '5.Upload the Images.',
];

/** Explains how a vehicle is listed by sending its details over WhatsApp. */
export function WhatsappUploadSheet({ ref }: { ref: RefObject<SheetHandle | null> }) {
  const user = useStore((state) => state.user.user);
  const close = () => ref.current?.dismiss();
  const signInFirst = () => {
    close();
    askSignIn();
  };
  const openVehicles = () => {
    close();
    openTab('MyVehiclesStack');
  };
  return (
    <Sheet ref={ref} aria-label="Upload using WhatsApp" snapPoints={[1, '83.3%']}>
      <View style={styles.head}>
        <Ionicons name="logo-whatsapp" size={28} color="#25D366" />
        <Text role="heading" style={styles.title}>
          Upload using WhatsApp
        </Text>
        <CloseMark size={24} style={null} onPress={close} />
      </View>
      <Image source={`${S3_URL}assets/sell/banner_three.jpg`} style={styles.banner} contentFit="cover" />
      <View style={styles.content}>
        <Text style={styles.subtitle}>Steps To List A Car Using WhatsApp.</Text>
        {steps.map((step) => (
          <Text key={step} style={styles.step}>
            {step}
          </Text>
        ))}
        {!user && <UIButton text="Login to Continue" size="large" onPress={signInFirst} />}
        {user && user.role !== 'service' && (
          <UIButton text="My Vehicles" size="large" onPress={openVehicles} />
        )}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16, paddingBottom: 12 },
  title: { ...Texts.title, flex: 1, color: Colors.labelColor },
  banner: { width: '100%', aspectRatio: 3 },
  content: { padding: 16, gap: 12 },
  subtitle: { ...Texts.heading, color: Colors.darkText },
  step: { ...Texts.row, color: Colors.darkText },
});
