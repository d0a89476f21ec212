import { useQuery } from '@tanstack/react-query';
import { StyleSheet, Text } from 'react-native';

import { required, SOMETHING_WENT_WRONG } from '@/api/errors';
import type { CarListing } from '@/api/records';
import { slotInvoice } from '@/api/records/bidding';
import { carListing } from '@/api/records/car';
import { api } from '@/api/request';
import { TextLink } from '@/components/buttons/TextLink';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { Section } from '@/components/page/Section';
import { Loaded } from '@/components/states/Loaded';
import { HELP_PHONE_NUMBER, WEB_APP_URL } from '@/config';
import { CarCard } from '@/kits/cars/cards/CarCard';
import { toSearchHit } from '@/kits/cars/cards/toSearchHit';
import { openLink } from '@/platform/openLink';
import { navigate } from '@/shell/navigation';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors, Fonts } from '@/theme';
import { capitalize, formatCurrency } from '@/utils/format';
import { carPrice } from '@/utils/prices';

/** When the winner of an auction collects the car, and what was paid for that. */
export function SlotDetails({ route }: ScreenProps<'SlotDetails'>) {
  const { invoiceId } = route.params;
  const slot = useQuery({
    queryKey: ['slot', invoiceId],
    queryFn: async () =>
      required(slotInvoice(await api.get('invoice', { id: invoiceId, type: 'invoiceDetails' }))),
    meta: { errorToast: SOMETHING_WENT_WRONG },
  });
  useRefetchOnFocus(slot.refetch);
  return (
    <Page title="Slot Details" from="Back" showNotifications={false} onRefresh={slot.refetch}>
      <Loaded query={slot}>
        {({ invoice, car, carId }) => (
          <>
            {car && <WonCar car={{ ...car, carId: carId ?? car.carId }} />}
            <Section title="Slot Timings">
              <Text style={styles.text}>Day: {invoice.slot ? capitalize(invoice.slot.day) : 'N/A'}</Text>
              <Text style={styles.text}>Time: {invoice.slot?.time ?? 'N/A'}</Text>
            </Section>
            <Section title="Invoice Details" style={styles.line}>
              <Text style={styles.text}>Amount Paid</Text>
              <Text style={styles.amount}>{invoice.amount ? formatCurrency(invoice.amount) : 'N/A'}</Text>
            </Section>
            <Section title="Help">
              <Text style={styles.text}>If you need any further assistance please call us at</Text>
              <TextLink style={styles.link} onPress={() => void openLink(`tel:${HELP_PHONE_NUMBER}`)}>
                {`+91 ${HELP_PHONE_NUMBER}`}
              </TextLink>
            </Section>
            <Section title="Next Steps">
              <Text style={styles.text}>
                These are the next steps to follow after a auction is completed.
              </Text>
              <TextLink style={styles.link} onPress={showSteps}>
                See Full Steps
              </TextLink>
            </Section>
          </>
        )}
      </Loaded>
    </Page>
  );
}

const showSteps = () =>
  navigate('Webview', {
    url: `${WEB_APP_URL}blog/postsale-auction-process`,
    title: 'Post Sale Process',
  });

function WonCar({ car }: { car: Partial<CarListing> }) {
  const read = carListing(car);
  if (!read) return null;
  const hit = toSearchHit(read);
  const price = carPrice(read) || undefined;
  return (
    <CarCard
      item={{ ...hit, _source: { ...hit._source, price } }}
      carID={hit._id}
      cardType="auction"
      showsBid
    />
  );
}

const styles = StyleSheet.create({
  text: { ...Fonts.fontRegular, ...Fonts.sub, color: Colors.darkText },
  link: { ...Fonts.fontMedium, ...Fonts.sub },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  amount: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.green },
});
