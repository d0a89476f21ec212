import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';

import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { DateField, TimeField } from '@/components/fields/DateTimeFields';
import { FieldError } from '@/components/fields/Field';
import { FaqLink } from '@/components/page/InfoText';
import { timeMessage } from '@/kits/orders/messages';
import { Colors } from '@/theme';
import type { PickedTime } from '@/utils/pickedTime';
import { scheduledClock } from '@/utils/schedule';

import { HelpRow } from '../identity/HelpRow';
import { Otp } from './Otp';
import { styles } from './Pickup.styles';
import { scheduleText } from './scheduleText';
import type { HandoverPanelProps } from './useHandover';

/** An order's last step: the two sides agree on a day and a time, then the car changes hands. */
export function Pickup(props: HandoverPanelProps) {
  const { order, isSeller, entries } = props;
  if (order.isDateConfirmed) return <Otp {...props} />;
  return (
    <View style={styles.panel}>
      <Text role="heading" style={styles.heading}>
        Schedule Pickup
      </Text>
      {entries.show || props.view === 'propose' ? <ProposalForm {...props} /> : <ProposalCard {...props} />}
      <Text style={styles.text}>{scheduleText(order, isSeller)}</Text>
      <HelpRow question="How to do a safe pickup">
        For vehicle pickup we recommend meeting during the day in a public location. Confirm the VIN on the
        vehicle matches the one in the listing and on the Title Certificate. More information on best
        practices for pickup can be found on <FaqLink />
      </HelpRow>
    </View>
  );
}

function ProposalForm({ entries, change, busy, onSchedulePickup }: HandoverPanelProps) {
  const { date, time, timeError, show } = entries;
  /** Either of them can make the other one past. */
  const pick = (picked: PickedTime) =>
    change({ ...picked, timeError: timeMessage({ date, time, ...picked }) });
  return (
    <>
      <View style={styles.fields}>
        <DateField
          label="Date:"
          style={styles.picker}
          format="MM/DD/YYYY"
          placeholder="--/--/--"
          dismissal="empties"
          minimum={new Date()}
          value={date}
          onChange={(day) => pick({ date: day })}
        />
        <TimeField
          label="Time:"
          style={styles.picker}
          placeholder="--:----"
          dismissal="empties"
          value={time}
          onChange={(clock) => pick({ time: clock })}
        />
      </View>
      <FieldError text={timeError} />
      <UIButton
        text="Request Pickup Time"
        type="secondary"
        size="large"
        loading={busy}
        disabled={!date || !time || timeError !== '' || busy}
        onPress={() => onSchedulePickup()}
      />
      {show && (
        <UIButton
          text="Cancel"
          type="outline"
          size="large"
          disabled={busy}
          onPress={() => change({ show: false })}
        />
      )}
    </>
  );
}

function ProposalCard(props: HandoverPanelProps) {
  const { view, busy, change, onSchedulePickup, ownProposal, otherProposal } = props;
  const { date, time } = otherProposal ?? ownProposal ?? { date: '', time: '' };
  return (
    <>
      <View style={styles.proposal}>
        <Line icon="calendar-outline" label="Date:" text={date} />
        <Line icon="time-outline" label="Time:" text={scheduledClock(time, 'hh:mm A')} />
      </View>
      {view === 'proposed' ? (
        <UIButton text="Reschedule" type="outline" size="large" disabled />
      ) : (
        <ButtonPair>
          <UIButton
            text="Reschedule"
            type="outline"
            size="large"
            disabled={busy}
            onPress={() => change({ show: true })}
          />
          <UIButton
            text="Confirm"
            type="secondary"
            size="large"
            loading={busy}
            onPress={() => onSchedulePickup('confirm')}
          />
        </ButtonPair>
      )}
    </>
  );
}

interface LineProps {
  icon: ComponentProps<typeof Ionicons>['name'];
  label: string;
  text: string;
}

const Line = ({ icon, label, text }: LineProps) => (
  <View style={styles.line}>
    <Ionicons name={icon} size={20} color={Colors.labelColor} />
    <Text style={styles.text}>
      {label} {text}
    </Text>
  </View>
);
