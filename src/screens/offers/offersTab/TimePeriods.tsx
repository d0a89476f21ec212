import { useState } from 'react';

import { api } from '@/api/request';
import { errorToast, successToast } from '@/utils/toasts';

import { ChoiceBox } from './ChoiceBox';

const offerTimePeriods = ['1 hours', '2 hours', '4 hours', '8 hours', '12 hours', '1 Day', '2 Day'];

interface TimePeriodsProps {
  /** The offer whose box is open. */
  offerId: string | undefined;
  onClose: () => void;
  onChanged: (offerId: string) => void;
}

/** How long an offer stands. Stays while its box is closed, to know what was set and what is under way. */
export function TimePeriods({ offerId, onClose, onChanged }: TimePeriodsProps) {
  const [set, put] = useState<Record<string, string | undefined>>({});
  const [pending, setPending] = useState<string[]>([]);
  if (!offerId) return null;

  const change = async (time: string) => {
    const own = `${offerId} ${time}`;
    setPending((all) => [...all, own]);
    try {
      await api.patch('offer/time', { time }, { id: offerId });
      put((all) => ({ ...all, [offerId]: time }));
      successToast('Time Updated');
      onChanged(offerId);
    } catch {
      errorToast("Couldn't update time.");
    } finally {
      setPending((all) => all.filter((other) => other !== own));
    }
  };
  return (
    <ChoiceBox
      label="Time period of this offer"
      choices={offerTimePeriods}
      chosen={set[offerId]}
      busy={offerTimePeriods.filter((time) => pending.includes(`${offerId} ${time}`))}
      onChoose={(time) => void change(time)}
      onClose={onClose}
    />
  );
}
