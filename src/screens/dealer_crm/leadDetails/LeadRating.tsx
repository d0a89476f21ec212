import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';

import { ChoiceButtons } from '@/components/buttons/ChoiceButtons';
import { UIModal } from '@/components/overlays/UIModal';
import { Colors, Texts } from '@/theme';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { LeadChip } from '../leads/LeadHead';
import { ratingOf, ratings, type LeadStatus } from '../leads/leadStatus';

interface LeadRatingProps {
  status: LeadStatus | undefined;
  rate: (status: LeadStatus) => Promise<void>;
}

const options = ratings.map(({ value, label, icon, color }) => ({
  value,
  text: label,
  icon: () => <Ionicons name={icon} size={28} color={color} />,
}));

/** How good a lead is; a press on it changes that. */
export function LeadRating({ status, rate }: LeadRatingProps) {
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  const change = useAction(
    async (chosen: LeadStatus) => {
      await rate(chosen);
      successToast('Status Updated');
      close();
    },
    () => errorToast("Couldn't update status"),
  );
  return (
    <>
      <Pressable
        role="button"
        aria-label={`${ratingOf(status).text}, Change`}
        hitSlop={10}
        style={styles.chip}
        onPress={() => setOpen(true)}
      >
        <LeadChip status={status} />
        <Text style={styles.change}>Change</Text>
      </Pressable>
      <UIModal aria-label="Status" visible={open} onRequestClose={close} containerStyle={styles.card}>
        <ChoiceButtons
          look="framed"
          label="Status"
          options={options}
          value={ratingOf(status).value}
          disabled={change.busy}
          onChange={change.run}
        />
      </UIModal>
    </>
  );
}

const styles = StyleSheet.create({
  chip: { alignItems: 'flex-end' },
  change: { ...Texts.caption, color: Colors.blue, textDecorationLine: 'underline' },
  card: { width: '92%', maxWidth: 420, paddingTop: 44 },
});
