import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, Text, useWindowDimensions, View } from 'react-native';

import type { AuctionEvent } from '@/api/records';
import { ListingPicture } from '@/components/media/ListingPicture';
import { Fact } from '@/kits/cars/cards/CardParts';
import { SaleTimer } from '@/kits/cars/cards/SaleTimer';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors } from '@/theme';
import { formatCurrency } from '@/utils/format';

import { styles } from './EventsCard.styles';

interface EventsCardProps {
  event: { _id?: string; _source: AuctionEvent };
  index?: number;
  /** Without it a press doesn't open the event. */
  navigation?: Pick<ScreenProps<'Events'>['navigation'], 'navigate'>;
  /** "list" for whole lists, "scroll" for strips, "add" to choose one, "details" on the event's own page. */
  type?: 'list' | 'scroll' | 'add' | 'details';
  onSelect?: () => void;
  selected?: boolean;
}

/** The card of an auction event. "list" has its banner on top, the others have it on the left. */
export function EventsCard(props: EventsCardProps) {
  const { event, index = 0, navigation, type = 'list', onSelect, selected = false } = props;
  const { name, banner, startDate, endDate, locationData, entryAmount, cars, views } = event._source;
  const { width, height } = useWindowDimensions();
  const size = {
    list: { width: width * 0.95 },
    scroll: { minHeight: height * 0.12, marginLeft: index > 0 ? 10 : 0 },
    add: selected && styles.selected,
    details: { width: width * 0.95 },
  };

  const { _id: id } = event;
  const open = navigation && id ? () => navigation.navigate('EventDetails', { id }) : undefined;
  const press = type === 'add' ? onSelect : open;
  const line = type === 'list' && styles.line;
  const seen = views ? <Fact icon="eye" text={`${views} Views`} /> : null;

  return (
    <Pressable
      role={press && 'button'}
      accessibilityState={{ selected }}
      disabled={!press}
      onPress={press}
      style={[styles.card, type !== 'list' && styles.row, styles[type], size[type]]}
    >
      <ListingPicture source={banner} style={[styles.banner, styles[`${type}Banner`]]} />
      <View style={styles.texts}>
        <View style={line}>
          <Text style={styles.name}>{name}</Text>
          <SaleTimer
            opens={startDate}
            closes={endDate}
            labels={['Starts In', 'Ends In ']}
            style={styles[`${type}Timer`]}
          />
        </View>
        <View style={line}>
          <View style={styles.address}>
            <Fact icon="location" text={locationData?.address} />
          </View>
          {type === 'list' && seen}
        </View>
        <View style={styles.numbers}>
          {Number(entryAmount) > 0 && (
            <Text style={styles.text}>Entry Amount: {formatCurrency(entryAmount)}</Text>
          )}
          <Text style={styles.text}>No. Of Cars: {cars?.length}</Text>
        </View>
        {type === 'details' && seen}
      </View>
      {type === 'add' && selected && (
        <View style={styles.mark}>
          <Ionicons name="checkmark-done" size={18} color={Colors.green} />
          <Text style={styles.markText}>Selected</Text>
        </View>
      )}
    </Pressable>
  );
}
