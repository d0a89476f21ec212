import Ionicons from '@expo/vector-icons/Ionicons';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackButton } from '@/components/buttons/BackButton';
import { UIButton } from '@/components/buttons/UIButton';
import { END_SPACE } from '@/components/page/floating';
import { FootBar } from '@/components/page/FootBar';
import { openCarList } from '@/shell/openCarList';
import { useStore } from '@/store';
import { Colors, Fonts, Texts } from '@/theme';
import { formatCurrency } from '@/utils/format';
import { knownName } from '@/utils/names';

const terms = [
  { above: 'Up To', figure: '0', below: 'Down Payment' },
  { above: 'Tenure till', figure: '72', below: 'Months' },
  { above: 'Interest from', figure: '12%', below: 'p.a.' },
];

/** What the user may borrow for a car. */
export function LoanReport() {
  const user = useStore((state) => state.user.user);
  const { top } = useSafeAreaInsets();
  const name = knownName(user ?? undefined);
  const limit = Number(user?.creditLimit);
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={[styles.panel, { paddingTop: top + 64 }]}>
          <Text role="heading" style={styles.greeting}>
            Congrats, {name}
          </Text>
          <Text style={styles.text}>You are pre-approved for a car Loan</Text>
          <Text style={styles.limit}>{formatCurrency(limit > 0 ? limit : 0)}</Text>
          <View style={styles.terms}>
            {terms.map(({ above, figure, below }) => (
              <View key={above} style={styles.term}>
                <Text style={styles.small}>{above}</Text>
                <Text style={styles.figure}>{figure}</Text>
                <Text style={styles.small}>{below}</Text>
              </View>
            ))}
          </View>
          <Text style={styles.small}>*Final terms may vary based on car choice and income</Text>
        </View>
        <View style={styles.score}>
          <Ionicons name="speedometer" size={24} color={Colors.labelColor} />
          <Text style={styles.scoreText}>Your Cibil Score is {user?.creditScore}</Text>
        </View>
      </ScrollView>
      <FootBar below>
        <UIButton
          text="View Eligibile Cars"
          type="secondary"
          size="large"
          containerStyle={styles.button}
          onPress={() => openCarList()}
        />
      </FootBar>
      <BackButton />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { paddingBottom: END_SPACE },
  panel: {
    alignItems: 'center',
    gap: 12,
    paddingBottom: 24,
    paddingHorizontal: 16,
    backgroundColor: Colors.primary_Color,
  },
  greeting: { ...Texts.headline, textAlign: 'center', color: Colors.white },
  text: { ...Texts.row, textAlign: 'center', color: Colors.white },
  limit: { ...Fonts.fontBold, fontSize: 34, lineHeight: 46, color: '#8FD3FF' },
  terms: { flexDirection: 'row', alignSelf: 'stretch', justifyContent: 'center', gap: 10 },
  term: {
    flex: 1,
    maxWidth: 120,
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: 'rgba(255, 255, 255, 0.12)',
  },
  figure: { ...Texts.headline, color: Colors.white },
  small: { ...Texts.caption, textAlign: 'center', color: Colors.white },
  score: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    margin: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: '#E3F3FF',
  },
  scoreText: { ...Texts.row, ...Fonts.fontMedium, flex: 1, color: Colors.labelColor },
  button: { flex: 1 },
});
