import type { ChatMessage } from '@/api/records';

import type { Negotiation } from './negotiation';

/** All that the sender of this message has said. */
export const messagesOf = ({ messages }: Negotiation, { author }: ChatMessage) =>
  messages.filter((message) => message.author.id === author.id);

const deciding = ['type', 'subType', 'methodType', 'scheduleDate', 'scheduleTime'] as const;

/** Whether two messages say the same. Those about a date have a text that either end writes in its own words. */
export const isSameStep = (one: ChatMessage, other: ChatMessage) =>
  deciding.every((field) => one[field] === other[field]) &&
  (one.type === 'schedule' || (one.text ?? '') === (other.text ?? ''));
