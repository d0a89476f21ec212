import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import type { LoanRequest } from '@/api/records';
import { TextLink } from '@/components/buttons/TextLink';
import { InfoWindow } from '@/components/overlays/InfoWindow';
import { openLink } from '@/platform/openLink';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { Colors, Texts } from '@/theme';
import { fullName } from '@/utils/names';

/** Who asks for the loan. */
export function BuyerWindow({ buyer, onClose }: { buyer: LoanRequest; onClose: () => void }) {
  const { userEmail, date, number, address, city, userVerified } = buyer;
  const call = () => {
    void openLink(`tel:${number}`);
    void logEvent('call_buyer_mobile_click', ScreenNames.MY_VEHICLES_LOANS);
  };
  return (
    <InfoWindow
      title="Buyer Information"
      onClose={onClose}
      mark={
        userVerified !== undefined && (
          <View role="img" aria-label={userVerified ? 'Verified' : 'Not verified'}>
            <Ionicons
              name="shield-checkmark"
              size={20}
              color={userVerified ? Colors.green : Colors.lightRed}
            />
          </View>
        )
      }
    >
      <ScrollView style={styles.lines}>
        <Line icon="person">{fullName(buyer)}</Line>
        <Line icon="mail">{userEmail || 'No Email Available'}</Line>
        <Line icon="calendar">
          {date === undefined ? 'No Date Available' : new Date(date).toDateString()}
        </Line>
        <Line icon="call">
          {number ? <TextLink onPress={call}>{number}</TextLink> : 'No Contact Available'}
        </Line>
        <Line icon="home">{address || 'No Address Available'}</Line>
        <Line icon="location">{city || 'No City Available'}</Line>
      </ScrollView>
    </InfoWindow>
  );
}

interface LineProps {
  icon: ComponentProps<typeof Ionicons>['name'];
  children: ReactNode;
}

const Line = ({ icon, children }: LineProps) => (
  <View style={styles.line}>
    <Ionicons name={icon} size={18} color={Colors.labelColor} />
    <Text style={styles.text}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  lines: { flexGrow: 0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 40 },
  text: { ...Texts.row, flex: 1, textTransform: 'capitalize', color: Colors.darkText },
});
