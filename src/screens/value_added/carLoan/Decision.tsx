import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, Text, View } from 'react-native';

import type { UserAccount } from '@/api/records';
import { ButtonPair } from '@/components/buttons/ButtonPair';
import { TextLink } from '@/components/buttons/TextLink';
import { UIButton } from '@/components/buttons/UIButton';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { openCarList } from '@/shell/openCarList';
import { Colors, Fonts, Shadows, Texts } from '@/theme';
import { creditOf } from '@/utils/credit';
import { formatCurrency } from '@/utils/format';

import { openOwnList } from '../page/openOwnList';

const log = (event: string) => void logEvent(event, ScreenNames.CAR_LOANS);

interface DecisionProps {
  user: UserAccount;
  openEmi: () => void;
}

/** What became of the user's application. */
export function Decision({ user, openEmi }: DecisionProps) {
  const { creditLimit = 0, creditScore } = user;
  const isApproved = creditOf(user) === 'approved';
  return (
    <View style={styles.block}>
      <View style={[styles.mark, { backgroundColor: isApproved ? Colors.green : Colors.lightRed }]}>
        <Ionicons name={isApproved ? 'checkmark-done' : 'close'} size={34} color={Colors.white} />
      </View>
      <Text style={styles.sentence}>
        {isApproved ? 'You are ' : 'You are not eligible for '}
        <Text style={styles.strong}>pre-approved</Text>
        {isApproved ? ' for a vehicle loan.' : ' loan'}
      </Text>
      <View style={styles.divider} />
      <View style={styles.card}>
        <Text style={styles.text}>You can get upto</Text>
        <Text style={styles.limit}>{formatCurrency(creditLimit)}</Text>
        <TextLink
          style={styles.link}
          onPress={() => {
            openEmi();
            log('calculate_emi_mobile_click');
          }}
        >
          Calculate EMI
        </TextLink>
      </View>
      {creditScore !== undefined && (
        <Text style={styles.score}>
          This Offer is based on your CIBIL score of <Text style={Fonts.fontBold}>{creditScore}</Text>.
        </Text>
      )}
      {isApproved ? (
        <ButtonPair style={styles.buttons}>
          <UIButton
            text="Approved Cars"
            size="large"
            onPress={() => {
              openCarList();
              log('approved_cars_mobile_click');
            }}
          />
          <UIButton
            text="My Loans"
            type="secondary"
            size="large"
            onPress={() => openOwnList('LoansScreen')}
          />
        </ButtonPair>
      ) : (
        <UIButton
          text="Try Again"
          type="secondary"
          size="large"
          containerStyle={styles.half}
          onPress={() => {
            navigate('LoanSteps');
            log('try_again_mobile_click');
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 14 },
  mark: { width: 60, height: 60, borderRadius: 30, alignItems: 'center', justifyContent: 'center' },
  sentence: { ...Texts.title, textAlign: 'center', color: Colors.labelColor },
  strong: { color: Colors.orange },
  divider: { width: '100%', height: 1, backgroundColor: Colors.borderColor },
  card: {
    width: '100%',
    alignItems: 'center',
    gap: 4,
    padding: 16,
    borderRadius: 16,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  text: { ...Texts.row, color: Colors.lightText },
  limit: { ...Fonts.fontBold, fontSize: 32, lineHeight: 44, color: Colors.labelColor },
  link: { ...Texts.row, ...Fonts.fontMedium, color: Colors.orange },
  score: {
    ...Texts.text,
    width: '100%',
    padding: 12,
    borderRadius: 10,
    overflow: 'hidden',
    textAlign: 'center',
    color: Colors.darkText,
    backgroundColor: Colors.lightPurple,
  },
  buttons: { width: '100%' },
  half: { width: '50%' },
});
