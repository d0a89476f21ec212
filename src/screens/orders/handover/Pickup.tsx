import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';

import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { DateField, TimeField } from '@/components/fields/DateTimeFields';
import { FieldError } from '@/components/fields/Field';
import { FaqLink } from '@/components/page/InfoText';
import { Colors } from '@/theme';
import { scheduledClock } from '@/utils/schedule';

import { HelpRow } from '../identity/HelpRow';
import { Otp } from './Otp';
import { styles } from './Pickup.styles';
import { scheduleText } from './scheduleText';
import type { HandoverPanelProps } from './useHandover';
import { useProposal, type Proposal } from './useProposal';

/** An order's last step: the two sides agree on a day and a time, then the car changes hands. */
export function Pickup(props: HandoverPanelProps) {
  const { order, isSeller, view } = props;
  const proposal = useProposal(props);
  if (order.isDateConfirmed) return <Otp {...props} />;
  return (
    <View style={styles.panel}>
      <Text role="heading" style={styles.heading}>
        Schedule Pickup
      </Text>
      {proposal.show || view === 'propose' ? (
        <ProposalForm {...proposal} />
      ) : (
        <ProposalCard {...proposal} waits={view === 'proposed'} />
      )}
      <Text style={styles.text}>{scheduleText(order, isSeller)}</Text>
      <HelpRow question="How to do a safe pickup">
        For vehicle pickup we recommend meeting during the day in a public location. Confirm the VIN on the
        vehicle matches the one in the listing and on the Title Certificate. More information on best
        practices for pickup can be found on <FaqLink />
      </HelpRow>
    </View>
  );
}

function ProposalForm({ date, time, timeError, pick, show, setShow, busy, propose }: Proposal) {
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
        onPress={propose}
      />
      {show && (
        <UIButton text="Cancel" type="outline" size="large" disabled={busy} onPress={() => setShow(false)} />
      )}
    </>
  );
}

interface ProposalCardProps extends Proposal {
  /** It's the other side's turn. */
  waits: boolean;
}

function ProposalCard({ shown, waits, busy, setShow, confirm }: ProposalCardProps) {
  const { date, time } = shown ?? { date: '', time: '' };
  return (
    <>
      <View style={styles.proposal}>
        <Line icon="calendar-outline" label="Date:" text={date} />
        <Line icon="time-outline" label="Time:" text={scheduledClock(time, 'hh:mm A')} />
      </View>
      {waits ? (
        <UIButton text="Reschedule" type="outline" size="large" disabled />
      ) : (
        <ButtonPair>
          <UIButton
            text="Reschedule"
            type="outline"
            size="large"
            disabled={busy}
            onPress={() => setShow(true)}
          />
          <UIButton text="Confirm" type="secondary" size="large" loading={busy} onPress={confirm} />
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
