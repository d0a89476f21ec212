import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackButton } from '@/components/buttons/BackButton';
import { TextLink } from '@/components/buttons/TextLink';
import { UIButton } from '@/components/buttons/UIButton';
import { ListingPicture } from '@/components/media/ListingPicture';
import { END_SPACE } from '@/components/page/floating';
import { FootBar } from '@/components/page/FootBar';
import { navigate } from '@/shell/navigation';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors, Fonts, Shadows, Texts } from '@/theme';

import { bookingPicture, bookingTitle, formatBookingDate, isCarBooking } from '../agenda/bookings';

/** One appointment that both sides have agreed on. */
export function ScheduleDetails({ route: { params: booking } }: ScreenProps<'ScheduleDetails'>) {
  const { carId, serviceId, trim, buyerSchedule } = booking;
  const { top } = useSafeAreaInsets();
  const isCar = isCarBooking(booking);
  const title = [bookingTitle(booking), isCar && trim].filter(Boolean).join(' ');
  const open = () => {
    if (isCar && carId) navigate('Car', { carId });
    else if (serviceId) navigate('ServiceDetails', { id: serviceId });
  };

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + 62 }]}>
        <View style={styles.card}>
          <ListingPicture source={bookingPicture(booking)} style={styles.picture} />
          {title !== '' && (
            <TextLink style={styles.title} onPress={open}>
              {title}
            </TextLink>
          )}
          <Text role="heading" style={styles.heading}>
            Booking Scheduled
          </Text>
          <Text style={styles.text}>
            Your {isCar ? 'Appointment' : 'Service'} has been Scheduled Successfully
          </Text>
          <Row icon="calendar-outline" label="Date" text={formatBookingDate(buyerSchedule.date)} />
          <Row icon="time-outline" label="Time" text={buyerSchedule.time} />
        </View>
      </ScrollView>
      <FootBar below>
        <UIButton
          text={isCar ? 'View Car' : 'View Service'}
          type="secondary"
          size="large"
          containerStyle={styles.button}
          onPress={open}
        />
      </FootBar>
      <BackButton />
    </View>
  );
}

interface RowProps {
  icon: ComponentProps<typeof Ionicons>['name'];
  label: string;
  text: string;
}

const Row = ({ icon, label, text }: RowProps) => (
  <View style={styles.row}>
    <Ionicons name={icon} size={20} color={Colors.labelColor} />
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.homeBackground },
  content: { padding: 16, paddingBottom: END_SPACE },
  card: { gap: 12, padding: 16, borderRadius: 16, backgroundColor: Colors.white, ...Shadows.card },
  picture: { borderRadius: 10 },
  title: { ...Texts.headline, textAlign: 'center', color: Colors.primary_Color },
  heading: { ...Texts.title, textAlign: 'center', color: Colors.darkText },
  text: { ...Texts.text, textAlign: 'center', color: Colors.lightText },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    borderRadius: 10,
  },
  label: { ...Texts.text, ...Fonts.fontMedium, color: Colors.darkText },
  value: { ...Texts.text, flex: 1, textAlign: 'right', color: Colors.darkText },
  button: { flex: 1 },
});
