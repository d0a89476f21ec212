import Ionicons from '@expo/vector-icons/Ionicons';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { Email, UserAccount } from '@/api/records';
import { PictureRow, RowLine } from '@/components/lists/PictureRow';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RowList } from '@/components/lists/RowList';
import { Sheet, type SheetHandle } from '@/components/overlays/Sheet';
import { END_SPACE } from '@/components/page/floating';
import { Loaded } from '@/components/states/Loaded';
import { RunNumber } from '@/kits/cars/cards/RunNumber';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { Colors, Fonts } from '@/theme';
import { carTitle, formatRupees } from '@/utils/format';
import { formatAMPM, getFullDate } from '@/utils/schedule';

import { BidOptions } from './BidOptions';
import { bidderChip, isExpired, isLeading, ownerChip, type BidRow } from './bidRules';
import { useBids } from './useBids';

interface AllBidsProps {
  user: UserAccount;
  /** The dealer for whom a sales agent looks: "own" and "leading" then mean that dealer. */
  dealerId?: Email;
  eventId?: string;
}

/** The cars that somebody bids on, and the own cars that take bids. */
export function AllBidsComponents({ user, dealerId, eventId }: AllBidsProps) {
  const email = dealerId ?? user.email;
  const options = useRef<SheetHandle>(null);
  const [chosenId, setChosenId] = useState<string>();
  const close = () => options.current?.dismiss();
  const { query, decision } = useBids({ dealerId, eventId }, close);
  const chosen = query.data?.find(({ carId }) => carId === chosenId);

  const log = (event: string, { carId }: BidRow) => logEvent(event, ScreenNames.MY_VEHICLES_BIDS, { carId });
  const openBids = (row: BidRow) => {
    close();
    navigate('CarBids', { carId: row.carId, type: row.type, dealerId });
  };
  return (
    <>
      <RowList
        data={query.data}
        keyExtractor={({ type, carId }) => type + carId}
        contentContainerStyle={styles.content}
        refreshControl={<PullToRefresh onRefresh={query.refetch} />}
        ListEmptyComponent={
          <Loaded query={query} empty="No Bids Found">
            {() => null}
          </Loaded>
        }
        renderItem={({ item }) => (
          <BidCard
            row={item}
            email={email}
            onPress={() => {
              openBids(item);
              log('car_bids_mobile_click', item);
            }}
            onOptions={() => {
              setChosenId(item.carId);
              options.current?.present();
              log('car_bids_more_options_mobile_click', item);
            }}
          />
        )}
      />
      <Sheet ref={options} title="More Options">
        {chosen && (
          <BidOptions
            row={chosen}
            email={email}
            decision={decision}
            log={(event) => log(event, chosen)}
            onViewBids={() => openBids(chosen)}
            onClose={close}
          />
        )}
      </Sheet>
    </>
  );
}

interface BidCardProps {
  row: BidRow;
  email: string;
  onPress: () => void;
  onOptions: () => void;
}

function BidCard({ row, email, onPress, onOptions }: BidCardProps) {
  const { car = {}, highestBid, timePeriod } = row;
  const isSelling = row.type === 'Selling';
  const chip = isSelling ? ownerChip(row) : bidderChip(row, email);
  const count = (isSelling ? row.users : row.bids)?.length ?? 0;
  const label = isSelling ? 'Current Bid :' : `${isLeading(row, email) ? 'My Bid' : 'Current Bid'}:`;
  const title = carTitle(car);

  return (
    <PictureRow
      source={car.thumbnail}
      bands={[{ text: chip.text.toUpperCase(), color: chip.color }]}
      onPicture={<RunNumber number={car.runNumber} />}
      title={title}
      onPress={onPress}
      aside={
        <Pressable
          role="button"
          aria-label={`More options for ${title}`}
          style={styles.options}
          onPress={onOptions}
        >
          <Ionicons name="ellipsis-vertical" size={20} color={Colors.labelColor} />
        </Pressable>
      }
    >
      <RowLine>
        {count} {count > 1 ? 'bids' : 'bid'}
      </RowLine>
      <RowLine strong>
        {highestBid?.amount ? `${label} ${formatRupees(highestBid.amount)}` : 'No Bids Yet'}
      </RowLine>
      <View style={styles.expiry}>
        <Text style={styles.expiryText}>
          {isExpired(row) || !timePeriod
            ? 'Expired'
            : `Expires: ${getFullDate(timePeriod)} ${formatAMPM(timePeriod)}`}
        </Text>
      </View>
    </PictureRow>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: END_SPACE },
  options: { width: 44, alignItems: 'center', paddingTop: 12 },
  expiry: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: Colors.darkPurple,
  },
  expiryText: { ...Fonts.fontMedium, fontSize: 11, color: Colors.labelColor },
});
