import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { api } from '@/api/request';
import { ListingPicture } from '@/components/media/ListingPicture';
import { navigate } from '@/shell/navigation';
import { useStore, useStoreDispatch } from '@/store';
import { getResumeBuyResponse } from '@/store/ui';
import { Colors, Fonts } from '@/theme';

/** Invites the user to go on with an unfinished checkout. It stands on the tab bar, so it covers no screen and no drawer. */
export function ShowResume() {
  const resume = useStore(({ ui }) => (ui.showResumeSheet ? ui.resumeData : null));
  const dispatch = useStoreDispatch();
  // A checkout of a service, or of a car that is gone, has nothing to go on with.
  if (!resume || resume.serviceId || !resume.carItem) return null;

  const { id, carId, carAmount, carItem } = resume;
  const { make, model, year, vin, series, mileage, price, thumbnail } = carItem;

  const goOn = () =>
    navigate('Buy', {
      carId,
      carAmount,
      token_amount: price?.open_price,
      vin,
      make,
      model,
      series,
      mileage,
      itemType: 'car',
      resumeId: id,
    });
  const dismiss = () => {
    api.post('buy/resume', { show: false, id }).catch(() => undefined);
    dispatch(getResumeBuyResponse(null));
  };

  return (
    <View style={styles.bar}>
      <ListingPicture source={thumbnail} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.car} numberOfLines={1}>
          {make} {model} {year}
        </Text>
        <Pressable role="button" aria-label="Continue" style={styles.goOn} hitSlop={8} onPress={goOn}>
          <Text style={styles.goOnText}>Continue</Text>
          <Ionicons name="arrow-forward" size={15} color={Colors.orange} />
        </Pressable>
      </View>
      <Pressable role="button" aria-label="Not now" style={styles.close} hitSlop={8} onPress={dismiss}>
        <Ionicons name="close" size={16} color={Colors.white} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 65,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 14,
    backgroundColor: Colors.white,
    borderTopWidth: 1,
    borderTopColor: Colors.borderColor,
    boxShadow: '0 -2px 8px rgba(19, 21, 76, 0.12)',
  },
  picture: { width: 46, height: 46, borderRadius: 23, backgroundColor: Colors.lightBackground },
  texts: { flex: 1, marginHorizontal: 12 },
  car: { ...Fonts.fontSemiBold, ...Fonts.sub2, color: Colors.black },
  goOn: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 2 },
  goOnText: { ...Fonts.fontSemiBold, ...Fonts.small, color: Colors.orange },
  close: {
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: Colors.grey,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
