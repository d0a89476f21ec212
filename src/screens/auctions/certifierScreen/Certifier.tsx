import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { CarListing } from '@/api/records';
import { CloseMark } from '@/components/buttons/CloseMark';
import { UIButton } from '@/components/buttons/UIButton';
import { ListingPicture } from '@/components/media/ListingPicture';
import { CustomUIModal } from '@/components/overlays/CustomUIModal';
import { ForUser } from '@/components/states/ForUser';
import { BadgeInfoSheet } from '@/kits/cars/badges/BadgeInfoSheet';
import { useBadgeInfo } from '@/kits/cars/badges/badgeSheet';
import { CarCard } from '@/kits/cars/cards/CarCard';
import { toSearchHit } from '@/kits/cars/cards/toSearchHit';
import { navigate } from '@/shell/navigation';
import { Page } from '@/shell/Page';
import { Colors, Texts } from '@/theme';
import { fullCarTitle } from '@/utils/format';

import { FindCar } from '../findCar/FindCar';
import { useFindCar } from '../findCar/useFindCar';
import { InspectedList } from '../inspected/InspectedList';

/** Where a certifier begins an inspection, and finds those of before. */
export const Certifier = () => (
  <Page title="Certifier" from="Back" scrolls={false}>
    <ForUser>{() => <Workspace />}</ForUser>
  </Page>
);

function Workspace() {
  const find = useFindCar();
  const [completed, setCompleted] = useState(false);
  const badges = useBadgeInfo();
  return (
    <>
      <FindCar find={find} />
      <InspectedList
        pending="Pending"
        completed={completed}
        onChange={setCompleted}
        empty="No Cars"
        renderRow={(car) => (
          <CarCard
            item={toSearchHit(car)}
            carID={car.carId}
            cardType="certifier"
            showsBid
            {...badges.chips}
          />
        )}
      />
      <CustomUIModal
        aria-label="The car found"
        modalVisible={find.car !== undefined}
        setModalVisible={() => find.setCar(undefined)}
        dealWithOutBuy
      >
        {find.car && <FoundCar car={find.car} onClose={find.clear} />}
      </CustomUIModal>
      <BadgeInfoSheet type="browse" {...badges.sheet} />
    </>
  );
}

function FoundCar({ car, onClose }: { car: CarListing; onClose: () => void }) {
  const start = () => {
    // Or the card would lie over the checklist.
    onClose();
    navigate('AddCondtionsTab', { carId: car.carId });
  };
  return (
    <View style={styles.card}>
      <CloseMark size={26} style={styles.close} onPress={onClose} />
      <ListingPicture source={car.thumbnail} style={styles.picture} />
      <Text role="heading" style={styles.title}>
        {fullCarTitle(car.attributes)}
      </Text>
      <UIButton text="Start" size="large" onPress={start} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  close: { alignSelf: 'flex-end' },
  picture: { width: 180, height: 180, borderRadius: 12, alignSelf: 'center' },
  title: {
    ...Texts.title,
    textAlign: 'center',
    color: Colors.labelColor,
  },
});
