import { Colors } from '@/theme';

import { StatusTag } from './StatusTag';

const states = {
  pending: { text: 'In Progress', icon: 'timer-outline', color: Colors.blue },
  accepted: { text: 'Accepted', icon: 'checkmark-circle', color: Colors.green },
  rejected: { text: 'Rejected', icon: 'close-circle', color: Colors.lightRed },
} as const;

function stateOf(accepted?: boolean) {
  if (accepted === undefined) return states.pending;
  return accepted ? states.accepted : states.rejected;
}

/** On a request that others decide about: how it stands. */
export const DecisionTag = ({ accepted }: { accepted?: boolean }) => (
  <StatusTag {...stateOf(accepted)} style={{ alignSelf: 'flex-start', marginTop: 6 }} />
);
