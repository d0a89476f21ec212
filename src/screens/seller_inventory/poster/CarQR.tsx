import Ionicons from '@expo/vector-icons/Ionicons';
import { useQuery } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { SellerCar } from '@/api/records';
import { profile } from '@/api/records/account';
import { api } from '@/api/request';
import { mediaUrl } from '@/api/uploads';
import { DEFAULT_USER } from '@/assets';
import { ButtonPair } from '@/components/buttons/ButtonPair';
import { CloseMark } from '@/components/buttons/CloseMark';
import { UIButton } from '@/components/buttons/UIButton';
import { Image } from '@/components/media/Image';
import { ListingPicture } from '@/components/media/ListingPicture';
import { Overlay } from '@/components/overlays/Overlay';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { later } from '@/components/states/later';
import { S3_URL } from '@/config';
import { priceText } from '@/kits/cars/cards/cardRules';
import { Colors } from '@/theme';
import { carTitle, fullCarTitle } from '@/utils/format';
import { knownName } from '@/utils/names';
import { carPosterLink } from '@/utils/shareLinks';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { styles } from './CarQR.styles';

const drawer = () => import('@/platform/heavy/viewPicture');
const QrCode = later(() => import('@/platform/heavy/QrCode').then((m) => m.QrCode));

/** A poster of one car, to be printed or sent: its code opens the car's page, which reads itself out. */
export function CarQR({ car, onClose }: { car: SellerCar; onClose: () => void }) {
  const { top, bottom } = useSafeAreaInsets();
  const poster = useRef<View>(null);
  const pictures = usePictures(3);
  const fileName = carTitle(car.attributes);

  const handOn = useAction(
    async (way: 'download' | 'share') => {
      const { savePictureOf, sharePictureOf } = await drawer();
      if (!poster.current) return;
      if (way === 'download') await savePictureOf(poster.current, fileName);
      else await sharePictureOf(poster.current, fileName, fullCarTitle(car.attributes));
    },
    (_, way) => errorToast(way === 'download' ? "Couldn't download" : "Coudln't Share"),
  );
  const button = (way: 'download' | 'share') => ({
    icon: <Ionicons name={way} size={18} color={Colors.labelColor} />,
    textStyle: styles.buttonText,
    loading: !pictures.ready || (handOn.busy && handOn.current === way),
    onPress: () => handOn.run(way),
  });

  return (
    <Overlay aria-label="QR poster" animationType="slide" onRequestClose={onClose}>
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom + 16 }]}>
        <View ref={poster} collapsable={false} style={styles.poster}>
          <View style={styles.card}>
            <Seller id={car.seller_id} onSettled={pictures.settled('seller')} />
            <Code
              text={carPosterLink({ id: car.carId, ...car.attributes, locationData: car.locationData })}
            />
            <View style={styles.car}>
              <ListingPicture
                captured
                source={car.thumbnail}
                style={styles.thumbnail}
                onSettled={pictures.settled('car')}
              />
              <View style={styles.facts}>
                <Text style={styles.name}>{carTitle(car.attributes)}</Text>
                <Text style={styles.price}>{priceText(car, { skipHighestBid: true })}</Text>
                <Text style={styles.vin}>{car.vin}</Text>
              </View>
            </View>
            <Image
              captured
              source={`${S3_URL}assets/logos/${car.badges?.includes('certified') ? 'logo_ceritified' : 'Vantrel'}.png`}
              style={styles.logo}
              contentFit="contain"
              onLoadEnd={pictures.settled('logo')}
            />
          </View>
        </View>
        <ButtonPair style={styles.buttons}>
          <UIButton text="Download QR" type="outline" size="large" {...button('download')} />
          <UIButton text="Share QR" type="outline" size="large" {...button('share')} />
        </ButtonPair>
        <CloseMark
          size={30}
          color={Colors.white}
          style={[styles.close, { top: top + 10 }]}
          onPress={onClose}
        />
      </View>
    </Overlay>
  );
}

/** A capture would lack the pictures that are still on their way. */
function usePictures(count: number) {
  const [names, setNames] = useState<string[]>([]);
  return {
    ready: names.length === count,
    settled: (name: string) => () =>
      setNames((before) => (before.includes(name) ? before : [...before, name])),
  };
}

const Code = ({ text }: { text: string }) => {
  const { width, height } = useWindowDimensions();
  return (
    <View role="img" aria-label="QR code of the car's page">
      <ErrorBoundary>
        <QrCode text={text} size={Math.min(240, width * 0.7, height * 0.3)} />
      </ErrorBoundary>
    </View>
  );
};

function Seller({ id, onSettled }: { id?: string; onSettled: () => void }) {
  const { data: seller, isFetching } = useQuery({
    queryKey: ['seller', id],
    queryFn: async () => profile((await api.get('seller', { id })).Item) ?? null,
    enabled: Boolean(id),
  });
  const name = seller?.dealerName || knownName(seller ?? undefined);
  return (
    <View style={styles.seller}>
      <Image
        captured
        // Its own picture counts, not the one that stands in until the seller is known.
        key={String(isFetching)}
        source={seller?.image ? mediaUrl(seller.image) : DEFAULT_USER}
        style={styles.sellerPicture}
        contentFit={seller?.image ? 'fill' : 'contain'}
        onLoadEnd={isFetching ? undefined : onSettled}
      />
      <Text style={styles.sellerName}>{name}</Text>
    </View>
  );
}
