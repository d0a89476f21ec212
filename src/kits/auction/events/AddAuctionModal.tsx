import { useQuery } from '@tanstack/react-query';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ButtonPair } from '@/components/buttons/ButtonPair';
import { CloseMark } from '@/components/buttons/CloseMark';
import { UIButton } from '@/components/buttons/UIButton';
import { FieldError } from '@/components/fields/Field';
import { FieldPair } from '@/components/fields/LabelledField';
import { PriceField } from '@/components/fields/PriceField';
import { Overlay } from '@/components/overlays/Overlay';
import { Loaded } from '@/components/states/Loaded';
import { Colors, Fonts } from '@/theme';

import { getEvents } from './getEvents';
import { EventsCard } from './EventsCard';
import type { AddToEvent } from './useAddToEvent';

/** The sheet in which a seller puts a certified car into an auction event. */
export function AddAuctionModal({ adding }: { adding: AddToEvent }) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Overlay
      aria-label="Add To Auction Event"
      visible={adding.carId !== ''}
      animationType="slide"
      onRequestClose={adding.close}
    >
      <View style={[styles.page, { paddingTop: top + 12, paddingBottom: bottom + 12 }]}>
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            Add To Auction Event
          </Text>
          <CloseMark size={30} style={null} onPress={adding.close} />
        </View>
        <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          <Text style={styles.heading}>Price</Text>
          <FieldPair>
            <PriceField label="Starting Bid Price:" field={adding.start} />
            <PriceField label="Ending Bid Price:" field={adding.end} />
          </FieldPair>
          <Text style={styles.heading}>Auction Events</Text>
          <EventChoice adding={adding} />
        </ScrollView>
        <FieldError text={adding.eventError} style={styles.error} />
        <ButtonPair style={styles.buttons}>
          <UIButton text="Cancel" type="outline" size="large" onPress={adding.close} />
          <UIButton text="Save" type="secondary" size="large" loading={adding.busy} onPress={adding.save} />
        </ButtonPair>
      </View>
    </Overlay>
  );
}

/** Mounted with the sheet, so each opening offers the events that a car can still enter then. */
function EventChoice({ adding }: { adding: AddToEvent }) {
  const events = useQuery({ queryKey: ['events to enter'], queryFn: () => getEvents({ lastTime: true }) });
  return (
    <Loaded query={events} empty="No Auction Events">
      {(list) =>
        list.map((event, index) => (
          <EventsCard
            key={event._id}
            type="add"
            event={event}
            index={index}
            selected={event._id === adding.eventId}
            onSelect={() => adding.chooseEvent(event._id)}
          />
        ))
      }
    </Loaded>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderColor,
  },
  title: { ...Fonts.fontBold, ...Fonts.h3, color: Colors.labelColor },
  content: { flexGrow: 1, gap: 12, padding: 16 },
  heading: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.darkText },
  error: { textAlign: 'center' },
  buttons: { paddingHorizontal: 16, paddingTop: 12 },
});
