import type { ReactNode } from 'react';

import { Failed } from './Failed';
import { LoadingMark } from './LoadingMark';
import { Notice } from './Notice';
import { SignedOutPrompt } from './SignedOutPrompt';

interface LoadedProps<Data> {
  /** A query, or anything that tells the same. */
  query: { data: Data | undefined; isError: boolean; error?: unknown; refetch: () => unknown };
  signedOut?: boolean;
  /** Stands in for content without anything in it. */
  empty?: string;
  isEmpty?: (data: Data) => boolean;
  failed?: string;
  /** Stands in for the content until the first answer. */
  loading?: ReactNode;
  children: (data: Data) => ReactNode;
}

const mark = <LoadingMark />;
const isEmptyList = (data: unknown) => Array.isArray(data) && data.length === 0;

/** Draws what a query brought, and every state without it. While it loads anew, what is shown stays. */
export function Loaded<Data>({
  query: { data, isError, error, refetch },
  signedOut = false,
  empty,
  isEmpty = isEmptyList,
  failed,
  loading = mark,
  children,
}: LoadedProps<Data>) {
  if (signedOut) return <SignedOutPrompt />;

  const nothing = data === undefined || isEmpty(data);
  if (isError && nothing) return <Failed error={error} text={failed} onRetry={refetch} />;
  if (data === undefined) return loading;
  if (nothing && empty !== undefined) return <Notice empty text={empty} />;
  return children(data);
}
