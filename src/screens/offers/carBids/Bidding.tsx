import Ionicons from '@expo/vector-icons/Ionicons';
import { useRef, type PropsWithChildren } from 'react';
import { Text, View } from 'react-native';

import type { Bid, BidSummary, CarListing } from '@/api/records';
import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RowList } from '@/components/lists/RowList';
import type { SheetHandle } from '@/components/overlays/Sheet';
import { useFootBar } from '@/components/page/floating';
import { Notice } from '@/components/states/Notice';
import { HELP_PHONE_NUMBER } from '@/config';
import { awaitsDecision, isLeading } from '@/kits/auction/bids/bidRules';
import type { useDecision } from '@/kits/auction/bids/useDecision';
import { SlotSheet } from '@/kits/auction/slots/SlotSheet';
import { openLink } from '@/platform/openLink';
import { navigate } from '@/shell/navigation';
import { Colors } from '@/theme';
import { formatCurrency } from '@/utils/format';
import { formatAMPM } from '@/utils/schedule';

import { styles } from './Bidding.styles';
import { formatDate, outcomeButton, statusChip, timeSince } from './carBidRules';

interface BiddingProps {
  car: CarListing;
  bidding: BidSummary;
  /** The invoice of the winner's slot has been read. */
  hasInvoice: boolean;
  /** Of the user, or of the dealer for whom an agent looks. */
  email: string;
  decision: ReturnType<typeof useDecision>;
  refresh: () => unknown;
}

export function Bidding(props: BiddingProps) {
  const { car, bidding, email, decision, refresh } = props;
  const isOwner = bidding.user === email;
  const bids = (bidding.users ?? []).filter(({ user }) => isOwner || user === email);
  const chip = statusChip(bidding, email, isOwner);
  const decide = (accept: boolean) => () => decision.run({ carId: bidding.carId, accept });

  return (
    <>
      <RowList
        data={bids}
        keyExtractor={({ date, user }) => `${date}${user}`}
        style={styles.list}
        contentContainerStyle={styles.content}
        refreshControl={<PullToRefresh onRefresh={refresh} />}
        ListHeaderComponent={
          bidding.users?.length ? (
            <View style={styles.header}>
              <Text role="heading" style={styles.title}>
                {isOwner ? 'All Bids' : 'My Bids'}
              </Text>
              <Text style={[styles.chip, { backgroundColor: chip.color }]}>{chip.text.toUpperCase()}</Text>
            </View>
          ) : (
            <Notice text="No bids yet" />
          )
        }
        renderItem={({ item, index }) => <BidLine bid={item} isFirst={index === 0} isOwner={isOwner} />}
      />
      {isOwner && awaitsDecision(bidding, car.status) && (
        <Bar>
          <ButtonPair>
            <UIButton
              text="Reject Bid"
              kind="danger"
              size="large"
              loading={decision.current?.accept === false}
              disabled={decision.busy}
              onPress={decide(false)}
            />
            <UIButton
              text="Accept Bid"
              kind="success"
              size="large"
              loading={decision.current?.accept}
              disabled={decision.busy}
              onPress={decide(true)}
            />
          </ButtonPair>
        </Bar>
      )}
      {Boolean(bidding.sellerAgreed) && <OutcomeBar {...props} />}
    </>
  );
}

function BidLine({ bid, isFirst, isOwner }: { bid: Bid; isFirst: boolean; isOwner: boolean }) {
  return (
    <View style={styles.row}>
      <View style={styles.who}>
        <Text style={[styles.name, isOwner && isFirst && styles.bold]}>{isOwner ? 'User' : 'Me'}</Text>
        <Text style={styles.date}>
          {isOwner ? `${formatDate(bid.date)} ${formatAMPM(bid.date)}` : timeSince(bid.date)}
        </Text>
      </View>
      {isOwner && isFirst && <Ionicons name="trophy" size={18} color={Colors.yellow} />}
      <Text style={[styles.amount, isFirst && styles.bold]}>{formatCurrency(bid.amount)}</Text>
    </View>
  );
}

/** Stays at the foot of the page. */
function Bar({ children }: PropsWithChildren) {
  const { style, onLayout } = useFootBar(16);
  return (
    <View style={[styles.bar, style]} onLayout={onLayout}>
      {children}
    </View>
  );
}

function OutcomeBar({ bidding, hasInvoice, email }: BiddingProps) {
  const slots = useRef<Pick<SheetHandle, 'present'>>(null);
  const { carId, invoiceId = '', sellerAgreed } = bidding;
  const isWinner = sellerAgreed === 'Yes' && isLeading(bidding, email);
  const { text, detail, color, leadsTo } = outcomeButton(bidding, email, hasInvoice);
  const goOn = () => {
    if (leadsTo === 'slot details') navigate('SlotDetails', { invoiceId });
    else slots.current?.present();
  };

  return (
    <Bar>
      {hasInvoice && isWinner && (
        <Text style={styles.help}>
          If you need any further assistance please call us at{' '}
          <Text role="link" style={styles.number} onPress={() => void openLink(`tel:${HELP_PHONE_NUMBER}`)}>
            {`+91\u00a0${HELP_PHONE_NUMBER}`}
          </Text>
        </Text>
      )}
      <ButtonPair>
        <UIButton
          text={detail ? `${text}\n${detail}` : text}
          size="large"
          done={!leadsTo}
          containerStyle={{ backgroundColor: color }}
          textStyle={detail ? styles.twoLines : undefined}
          onPress={goOn}
        />
        {isWinner && <UIButton text="View Car" size="large" onPress={() => navigate('Car', { carId })} />}
      </ButtonPair>
      {bidding.user !== email && sellerAgreed === 'No' && (
        <Text style={styles.rejected}>Your Bid Got Rejected by the Seller.</Text>
      )}
      <SlotSheet ref={slots} carId={carId} choosesByTime />
    </Bar>
  );
}
