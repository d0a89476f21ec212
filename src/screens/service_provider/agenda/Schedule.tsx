import { useQuery } from '@tanstack/react-query';
import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import type { ScheduledBooking, UserAccount } from '@/api/records';
import { PictureRow, RowLine } from '@/components/lists/PictureRow';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RowBoundary } from '@/components/lists/RowBoundary';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { END_SPACE } from '@/components/page/floating';
import { Loaded } from '@/components/states/Loaded';
import { navigate } from '@/shell/navigation';
import { Colors, Texts } from '@/theme';
import { useTime } from '@/utils/clock';
import { scheduledClock } from '@/utils/schedule';

import { bookingPicture, bookingTitle, dayKey, firstFrom, formatBookingDate, getBookings } from './bookings';
import { Calendar } from './Calendar';

/** The appointments that the user has agreed on, for cars and for services. */
export function Schedule({ user }: { user: UserAccount }) {
  const bookings = useQuery({ queryKey: ['bookings', user.userId], queryFn: getBookings });
  useRefetchOnFocus(bookings.refetch);
  // Until one is chosen, also past midnight.
  const today = useTime((now) => dayKey(new Date(now)));
  const [chosen = today, setChosen] = useState<string>();
  const page = useRef<ScrollView>(null);
  /** Where each booking stands on the page. */
  const tops = useRef<number[]>([]);

  const follow = (day: string) => {
    const y = tops.current[firstFrom(day, bookings.data)];
    if (y !== undefined) page.current?.scrollTo({ y, animated: true });
  };
  const choose = (day: string) => {
    setChosen(day);
    follow(day);
  };
  const place = (index: number, y: number) => {
    tops.current[index] = y;
    if (index === firstFrom(chosen, bookings.data)) follow(chosen);
  };

  return (
    <View style={styles.page}>
      <Text style={styles.intro}>Your bookings are listed below</Text>
      <Calendar day={chosen} onChange={choose} />
      <ScrollView
        ref={page}
        contentContainerStyle={styles.list}
        refreshControl={<PullToRefresh onRefresh={bookings.refetch} />}
      >
        <Loaded query={bookings}>
          {(entries) =>
            entries.map(({ day, booking }, index) => (
              <View key={index} onLayout={({ nativeEvent }) => place(index, nativeEvent.layout.y)}>
                <Text role="heading" style={styles.day}>
                  {dayName(day)}, {scheduledClock(booking.buyerSchedule.time)}
                </Text>
                <RowBoundary record={booking}>
                  <BookingCard booking={booking} />
                </RowBoundary>
              </View>
            ))
          }
        </Loaded>
      </ScrollView>
    </View>
  );
}

function dayName(day: string) {
  const distance = dayjs(day).diff(dayjs().startOf('day'), 'day');
  const near: Record<number, string> = { [-1]: 'Yesterday', 0: 'Today', 1: 'Tomorrow' };
  return near[distance] ?? dayjs(day).format('ddd D MMM');
}

function BookingCard({ booking }: { booking: ScheduledBooking }) {
  return (
    <PictureRow
      source={bookingPicture(booking)}
      title={bookingTitle(booking)}
      onPress={() => navigate('ScheduleDetails', booking)}
    >
      <RowLine>{formatBookingDate(booking.buyerSchedule.date)}</RowLine>
      <RowLine strong>View Details ›</RowLine>
    </PictureRow>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  intro: {
    ...Texts.text,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderColor,
    color: Colors.lightText,
    backgroundColor: Colors.white,
  },
  list: { flexGrow: 1, paddingBottom: END_SPACE },
  day: { ...Texts.heading, marginTop: 16, marginHorizontal: 16, color: Colors.labelColor },
});
