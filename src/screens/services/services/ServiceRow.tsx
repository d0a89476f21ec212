import { StyleSheet, Text, View } from 'react-native';

import type { ServiceSearchHit } from '@/api/records';
import { UIButton } from '@/components/buttons/UIButton';
import { RowList } from '@/components/lists/RowList';
import { ServiceCardList } from '@/kits/services/ServiceCardList';
import { Colors, Texts } from '@/theme';

interface ServiceRowProps {
  title: string;
  list: ServiceSearchHit[];
  /** Writes to them all at once. */
  sendOffers?: () => void;
  loadingoffer?: boolean;
}

/** Services side by side. */
export const ServiceRow = ({ title, list, sendOffers, loadingoffer = false }: ServiceRowProps) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {list.length > 0 && sendOffers && (
        <UIButton
          text="Send Message"
          size="small"
          loading={loadingoffer}
          containerStyle={styles.button}
          onPress={sendOffers}
        />
      )}
    </View>
    {list.length === 0 ? (
      <Text style={styles.none}>No Services Found</Text>
    ) : (
      <RowList
        horizontal
        aria-label={title}
        data={list}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => <ServiceCardList item={item} />}
        initialNumToRender={3}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 36,
    paddingHorizontal: 16,
  },
  title: { ...Texts.heading, flexShrink: 1, color: Colors.labelColor },
  button: { width: 130 },
  none: { ...Texts.text, paddingVertical: 24, textAlign: 'center', color: Colors.lightText },
  cards: { paddingLeft: 16, paddingVertical: 3 },
});
