import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, Text, View } from 'react-native';

import type { UserSearchHit } from '@/api/records';
import { CardButton } from '@/components/buttons/CardButton';
import { TextLink } from '@/components/buttons/TextLink';
import { openLink } from '@/platform/openLink';
import { navigate } from '@/shell/navigation';
import { Colors, Shadows, Texts } from '@/theme';

import { dealerName } from './dealerName';

interface DealerRowProps {
  dealer: UserSearchHit['_source'];
  onShowWay: () => void;
}

export const DealerRow = ({ dealer, onShowWay }: DealerRowProps) => (
  <View style={styles.card}>
    <View style={styles.texts}>
      <Text style={styles.name}>{dealerName(dealer)}</Text>
      {dealer.number && (
        <TextLink style={styles.number} onPress={() => openLink(`tel:${dealer.number}`)}>
          {dealer.number}
        </TextLink>
      )}
    </View>
    <CardButton
      label={dealer.visited ? 'Directions, visited' : 'Directions'}
      style={[styles.button, { backgroundColor: dealer.visited ? Colors.green : Colors.lightRed }]}
      onPress={onShowWay}
    >
      <Ionicons name="navigate" size={20} color={Colors.white} />
    </CardButton>
    <CardButton
      label="Log a visit"
      style={[styles.button, { backgroundColor: Colors.labelColor }]}
      onPress={() => navigate('DealerDetails', dealer)}
    >
      <Ionicons name="create" size={20} color={Colors.white} />
    </CardButton>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginTop: 12,
    marginHorizontal: 12,
    padding: 14,
    borderRadius: 12,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  texts: { flex: 1, gap: 2 },
  name: { ...Texts.heading, color: Colors.darkText },
  number: { ...Texts.row, color: Colors.blue },
  button: { width: 44, height: 44, borderRadius: 22 },
});
