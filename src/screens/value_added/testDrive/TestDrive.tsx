import { useQuery } from '@tanstack/react-query';
import { StyleSheet, Text, View } from 'react-native';

import { TEST_DRIVE_IMAGE } from '@/assets';
import { UIButton } from '@/components/buttons/UIButton';
import { Image } from '@/components/media/Image';
import { ForUser } from '@/components/states/ForUser';
import { LoadingMark } from '@/components/states/LoadingMark';
import { bookedTestDrive } from '@/kits/cars/bookedTestDrive';
import { navigate } from '@/shell/navigation';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors, Texts } from '@/theme';

import { BookingForm } from './BookingForm';
import { usePaidDrive } from './usePaidDrive';

/** Books a test drive: at the car's place, or for a price at the buyer's home. */
export const TestDrive = ({ route }: ScreenProps<'TestDrive'>) => (
  <Page title="Test Drive" showNotifications={false} scrolls={false}>
    <ForUser>{() => <Booking {...route.params} />}</ForUser>
  </Page>
);

function Booking(drive: ScreenProps<'TestDrive'>['route']['params']) {
  const { carId } = drive;
  const booked = useQuery({ queryKey: ['own test drive', carId], queryFn: () => bookedTestDrive(carId) });
  usePaidDrive(booked.refetch);

  if (!booked.isFetched) return <LoadingMark />;
  return booked.data ? (
    <Booked driveId={booked.data} />
  ) : (
    <BookingForm {...drive} showBooked={async () => Boolean((await booked.refetch()).data)} />
  );
}

const Booked = ({ driveId }: { driveId: string }) => (
  <View style={styles.booked}>
    <Image source={TEST_DRIVE_IMAGE} style={styles.picture} contentFit="contain" />
    <Text style={styles.text}>Test Drive Already Scheduled !</Text>
    <UIButton
      text="See Details"
      size="large"
      kind="success"
      containerStyle={styles.details}
      onPress={() => navigate('TestDriveDetails', { driveId })}
    />
  </View>
);

const styles = StyleSheet.create({
  booked: { alignItems: 'center', gap: 20, paddingVertical: 40, paddingHorizontal: 16 },
  picture: { width: '100%', aspectRatio: 18 / 13 },
  text: { ...Texts.title, textAlign: 'center', color: Colors.labelColor },
  details: { width: '100%' },
});
