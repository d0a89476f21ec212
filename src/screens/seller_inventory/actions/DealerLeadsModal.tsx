import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { LeadType } from '@/api/records';
import { CloseMark } from '@/components/buttons/CloseMark';
import { UIButton } from '@/components/buttons/UIButton';
import { Overlay } from '@/components/overlays/Overlay';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { Colors, Fonts } from '@/theme';

const kinds: { text: string; leadType: LeadType }[] = [
  { text: 'Direct Leads', leadType: 'direct' },
  { text: 'Call Leads', leadType: 'call' },
  { text: 'Scanned Leads', leadType: 'scanned' },
  { text: 'Whatsapp Leads', leadType: 'whatsapp' },
];

/** The ways in which people have shown interest in a dealer's cars. */
export function DealerLeadsModal({ dealerId, onClose }: { dealerId?: string; onClose: () => void }) {
  const { top } = useSafeAreaInsets();
  const open = (leadType: LeadType) => {
    onClose();
    navigate('DealerLeads', { leadType, dealerId });
    logEvent(`sales_field_leads_button_${leadType}`, ScreenNames.MY_VEHICLES_SELLING, { dealerId });
  };
  return (
    <Overlay aria-label="More Options" animationType="slide" onRequestClose={onClose}>
      <View style={[styles.page, { paddingTop: top + 16 }]}>
        <CloseMark size={30} style={styles.close} onPress={onClose} />
        <Text role="heading" style={styles.title}>
          More Options
        </Text>
        {kinds.map(({ text, leadType }) => (
          <UIButton key={leadType} text={text} size="large" onPress={() => open(leadType)} />
        ))}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, padding: 20, backgroundColor: Colors.white },
  close: { alignSelf: 'flex-end' },
  title: { ...Fonts.fontBold, ...Fonts.h3, textAlign: 'center', color: Colors.labelColor },
});
