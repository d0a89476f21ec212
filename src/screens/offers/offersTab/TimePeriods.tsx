import { useState } from 'react';

import { api } from '@/api/request';
import { errorToast, successToast } from '@/utils/toasts';
import { useRowAction } from '@/utils/useRowAction';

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
  const change = useRowAction(
    async ({ offer, time }: { id: string; offer: string; time: string }) => {
      await api.patch('offer/time', { time }, { id: offer });
      put((all) => ({ ...all, [offer]: time }));
      successToast('Time Updated');
      onChanged(offer);
    },
    () => errorToast("Couldn't update time."),
  );
  if (!offerId) return null;

  const idOf = (time: string) => `${offerId} ${time}`;
  return (
    <ChoiceBox
      label="Time period of this offer"
      choices={offerTimePeriods}
      chosen={set[offerId]}
      busy={offerTimePeriods.filter((time) => change.isBusy(idOf(time)))}
      onChoose={(time) => change.run({ id: idOf(time), offer: offerId, time })}
      onClose={onClose}
    />
  );
}
