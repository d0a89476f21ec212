import { StyleSheet, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { ActionCard } from '@/components/lists/ActionCard';
import { RowLine } from '@/components/lists/PictureRow';
import { ForUser } from '@/components/states/ForUser';
import { AddAuctionModal } from '@/kits/auction/events/AddAuctionModal';
import { useAddToEvent } from '@/kits/auction/events/useAddToEvent';
import { priceText } from '@/kits/cars/cards/cardRules';
import { withNews } from '@/kits/listing/withNews';
import { navigate } from '@/shell/navigation';
import { Page } from '@/shell/Page';
import { carTitle } from '@/utils/format';

import { FindCar } from '../findCar/FindCar';
import { useFindCar } from '../findCar/useFindCar';

/** Where a certifier puts any certified car into an auction event, or goes on with its listing. */
export const CertifierAuctionsScreen = () => (
  <Page title="Certified Auctions" from="Back" scrolls={false}>
    <ForUser>{() => <CertifiedAuction />}</ForUser>
  </Page>
);

function CertifiedAuction() {
  const find = useFindCar();
  const adding = useAddToEvent({
    // By then another car may have been found.
    onAdded: (changes) =>
      find.setCar((shown) => (shown?.carId === changes.carId ? withNews(shown, changes) : shown)),
  });
  const { car } = find;
  return (
    <>
      <FindCar find={find} />
      {car && (
        <View>
          <ActionCard
            title={carTitle(car.attributes)}
            source={car.thumbnail}
            actions={[
              { text: 'Edit', icon: 'pencil', onPress: () => navigate('CarUpload', { carId: car.carId }) },
            ]}
          >
            <RowLine strong>{priceText(car, { skipHighestBid: true })}</RowLine>
          </ActionCard>
          <UIButton
            text="Add Events"
            size="large"
            containerStyle={styles.add}
            onPress={() => adding.show(car)}
          />
        </View>
      )}
      <AddAuctionModal adding={adding} />
    </>
  );
}

const styles = StyleSheet.create({ add: { width: 'auto', margin: 12 } });
