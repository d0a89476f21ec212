import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, Text, View } from 'react-native';

import type { SellerOffer } from '@/api/records';
import { CountdownBox } from '@/components/page/CountdownBox';
import { meetingState } from '@/kits/chat/lists/meeting';
import { ThreadRow } from '@/kits/chat/lists/ThreadRow';
import { Colors } from '@/theme';

import { lastMessage } from './offerRules';
import { styles } from './OfferRow.styles';

interface OfferRowProps {
  offer: SellerOffer;
  isHighest: boolean;
  /** Without a plan for the car, only the name shows. */
  locked: boolean;
  onOpen: () => void;
  onBell: () => void;
  onClock: () => void;
}

const ACCEPTED = 1;
const DECLINED = 2;

const rupees = (amount?: number) => `₹${Number(amount).toLocaleString()}`;

export function OfferRow({ offer, isHighest, locked, onOpen, onBell, onClock }: OfferRowProps) {
  const isAccepted = Number(offer.status) === ACCEPTED;
  return (
    <ThreadRow
      person={offer}
      onOpen={onOpen}
      aside={
        <View style={styles.icons}>
          <Pressable
            role="button"
            aria-label="Notifications of this offer"
            style={styles.icon}
            onPress={onBell}
          >
            <Ionicons name="notifications-outline" size={22} color={Colors.labelColor} />
          </Pressable>
          {!isAccepted && (
            <Pressable
              role="button"
              aria-label="Time period of this offer"
              style={styles.icon}
              onPress={onClock}
            >
              <Ionicons name="time-outline" size={22} color={Colors.labelColor} />
            </Pressable>
          )}
        </View>
      }
    >
      {locked ? (
        <Text style={styles.locked}>Upgrade to view offers</Text>
      ) : (
        <Facts offer={offer} isHighest={isHighest} />
      )}
    </ThreadRow>
  );
}

function Facts({ offer, isHighest }: Pick<OfferRowProps, 'offer' | 'isHighest'>) {
  const { amount, status, timestamp } = offer;
  const meeting = meetingState(offer);
  const message = lastMessage(offer);
  return (
    <>
      {amount ? (
        <View style={styles.line}>
          {isHighest && <Text style={[styles.label, styles.good]}>Highest Offer</Text>}
          <Text style={styles.amount}>{rupees(amount)}</Text>
        </View>
      ) : (
        <Text style={styles.small}>No Offer Made</Text>
      )}
      {Number(status) === ACCEPTED && <Text style={[styles.label, styles.good]}>Offer Accepted</Text>}
      {Number(status) === DECLINED && (
        <View style={styles.line}>
          <Text style={[styles.label, styles.bad]}>Offer Declined</Text>
          {Boolean(amount) && <Text style={styles.amount}>{rupees(amount)}</Text>}
        </View>
      )}
      {meeting === 'asked' && <Text style={styles.small}>Change Time Requests</Text>}
      {(meeting === 'agreed' || meeting === 'over') && (
        <View style={styles.line}>
          <Ionicons name="calendar-outline" size={15} color={Colors.lightText} />
          <Text style={styles.small}>Test Drive Scheduled</Text>
        </View>
      )}
      {timestamp && <CountdownBox timestamp={timestamp} />}
      {meeting === 'over' && <Text style={styles.small}>Meeting Completed</Text>}
      {message !== '' && (
        <View style={styles.line}>
          {message === 'Attachment' && <Ionicons name="attach" size={15} color={Colors.lightText} />}
          <Text style={styles.small}>{message}</Text>
        </View>
      )}
    </>
  );
}
