import { isGone, serverText, SOMETHING_WENT_WRONG } from '@/api/errors';

import { Notice } from './Notice';

interface FailedProps {
  error?: unknown;
  text?: string;
  onRetry: () => void;
}

/** Stands for what couldn't be read. What the server no longer has doesn't come back by asking again. */
export function Failed({ error, text = SOMETHING_WENT_WRONG, onRetry }: FailedProps) {
  if (isGone(error)) return <Notice text={serverText(error.reply) ?? text} />;
  return <Notice text={text} button="Try again" onPress={onRetry} />;
}
