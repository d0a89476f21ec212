import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, View } from 'react-native';

import type { LoanRequest } from '@/api/records';
import { TextLink } from '@/components/buttons/TextLink';
import { InfoCard, InfoLine } from '@/components/overlays/InfoCard';
import { openLink } from '@/platform/openLink';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { Colors } from '@/theme';
import { fullName } from '@/utils/names';

/** Who asks for the loan. */
export function BuyerWindow({ buyer, onClose }: { buyer: LoanRequest; onClose: () => void }) {
  const { userEmail, date, number, address, city, userVerified } = buyer;
  const call = () => {
    void openLink(`tel:${number}`);
    void logEvent('call_buyer_mobile_click', ScreenNames.MY_VEHICLES_LOANS);
  };
  const lines = [
    { icon: 'person', text: fullName(buyer) },
    { icon: 'mail', text: userEmail || 'No Email Available' },
    { icon: 'calendar', text: date === undefined ? 'No Date Available' : new Date(date).toDateString() },
    { icon: 'call', text: number ? <TextLink onPress={call}>{number}</TextLink> : 'No Contact Available' },
    { icon: 'home', text: address || 'No Address Available' },
    { icon: 'location', text: city || 'No City Available' },
  ] as const;
  return (
    <InfoCard
      title="Buyer Information"
      isShown
      setIsShown={onClose}
      mark={userVerified !== undefined && <VerificationMark verified={userVerified} />}
    >
      {lines.map(({ icon, text }) => (
        <InfoLine key={icon} icon={icon} textStyle={styles.text}>
          {text}
        </InfoLine>
      ))}
    </InfoCard>
  );
}

const VerificationMark = ({ verified }: { verified: boolean }) => (
  <View role="img" aria-label={verified ? 'Verified' : 'Not verified'}>
    <Ionicons name="shield-checkmark" size={20} color={verified ? Colors.green : Colors.lightRed} />
  </View>
);

const styles = StyleSheet.create({ text: { textTransform: 'capitalize' } });
