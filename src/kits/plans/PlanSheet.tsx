import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CloseMark } from '@/components/buttons/CloseMark';
import { Overlay } from '@/components/overlays/Overlay';
import { Colors, Fonts, Texts } from '@/theme';

import type { PlanPurchase } from './usePlanPurchase';

/** What the hosts of all plan sheets give. */
export interface PlanSheetProps {
  purchase: PlanPurchase;
  /** Follows when the user has closed the sheet. */
  onClose?: () => void;
  /** The sheet stands before a screen that needs a plan: whoever closes it leaves that screen. */
  protectedValue?: boolean;
}

/** How a user leaves a plan sheet: not while a payment is being prepared, unless the screen goes too. */
export function useLeave({ purchase, onClose, protectedValue }: PlanSheetProps) {
  const navigation = useNavigation();
  return () => {
    if (purchase.busy && !protectedValue) return;
    // First, as the screen may ask before it goes, and be stayed on.
    purchase.close();
    // A second press, or one that comes late, would take the next screen away as well.
    if (protectedValue && navigation.isFocused()) navigation.goBack();
    onClose?.();
  };
}

interface FrameProps extends Pick<PlanSheetProps, 'purchase' | 'protectedValue'> {
  title: string;
  leave: () => void;
  light?: boolean;
  children: ReactNode;
}

/** The frame of all plan sheets. */
export function PlanSheet({ purchase, title, leave, protectedValue, light = false, children }: FrameProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Overlay aria-label={title} visible={purchase.open} animationType="slide" onRequestClose={leave}>
      <View style={[styles.page, light && styles.lightPage, { paddingTop: top }]}>
        <View style={styles.header}>
          <Text
            role="heading"
            style={[styles.title, light && styles.darkText, protectedValue && styles.centred]}
          >
            {title}
          </Text>
          <CloseMark
            size={28}
            color={light ? Colors.black : Colors.white}
            style={styles.close}
            onPress={leave}
          />
        </View>
        <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
          {children}
        </ScrollView>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.primary_Color },
  lightPage: { backgroundColor: Colors.white },
  header: { minHeight: 56, justifyContent: 'center', paddingHorizontal: 16 },
  title: { ...Texts.headline, ...Fonts.fontBold, paddingRight: 44, color: Colors.white },
  darkText: { color: Colors.labelColor },
  centred: { paddingLeft: 44, textAlign: 'center' },
  close: { position: 'absolute', right: 12 },
  content: { gap: 20, padding: 16 },
});
