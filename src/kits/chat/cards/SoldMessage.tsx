import { useNavigation } from '@react-navigation/native';
import { Text, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { OFFER_STATUS } from '@/kits/contact/offerStatus';
import { openCarList } from '@/shell/openCarList';
import { knownName } from '@/utils/names';

import { CardFrame, type CardProps } from './CardFrame';
import { styles } from './cards.styles';

const GONE =
  'This vehicle has been purchased by another buyer and is no longer available. Would you like to view similar listings?';

export function SoldMessage({ message, chat }: Omit<CardProps, 'index'>) {
  const navigation = useNavigation();
  const { talk, userType, settings } = chat;
  const isBuyer = userType === 'Buyer';
  const isPurchase = !settings.isUnique || talk.status === OFFER_STATUS.COMPLETED;
  const seller = knownName(talk.sellerData);
  return (
    <CardFrame message={message} chat={chat} fromSystem title="Vehicle Sold" icon="car-sport-outline">
      <Text style={styles.strong}>
        {isBuyer ? `${seller} has sold this vehicle.` : 'You have sold this vehicle.'}
      </Text>
      <View style={styles.buttons}>
        <UIButton text="View Similar Listing" size="small" onPress={() => openCarList({}, 'SearchScreen')} />
        <UIButton text="Archive Chat" type="outline" size="small" onPress={() => navigation.goBack()} />
      </View>
      {isBuyer && (
        <Text style={[styles.strong, isPurchase && styles.centered]}>
          {isPurchase ? 'You have purchased this vehicle successfully.' : GONE}
        </Text>
      )}
    </CardFrame>
  );
}
