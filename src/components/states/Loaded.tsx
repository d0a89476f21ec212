import type { ReactNode } from 'react';

import { SOMETHING_WENT_WRONG } from '@/api/errors';

import { LoadingMark } from './LoadingMark';
import { Notice } from './Notice';
import { SignedOutPrompt } from './SignedOutPrompt';

interface LoadedProps<Data> {
  /** A query, or anything that tells the same. */
  query: { data: Data | undefined; isError: boolean; refetch: () => unknown };
  signedOut?: boolean;
  /** Stands in for content without anything in it. */
  empty?: string;
  isEmpty?: (data: Data) => boolean;
  failed?: string;
  /** Stands in for the content until the first answer. */
  loading?: ReactNode;
  children: (data: Data) => ReactNode;
}

const isEmptyList = (data: unknown) => Array.isArray(data) && data.length === 0;

/** Draws what a query brought, and every state without it. While it loads anew, what is shown stays. */
export function Loaded<Data>({
  query: { data, isError, refetch },
  signedOut = false,
  empty,
  isEmpty = isEmptyList,
  failed = SOMETHING_WENT_WRONG,
  loading = <LoadingMark />,
  children,
}: LoadedProps<Data>) {
  if (signedOut) return <SignedOutPrompt />;

  const nothing = data === undefined || isEmpty(data);
  if (isError && nothing) return <Notice text={failed} button="Try again" onPress={refetch} />;
  if (data === undefined) return loading;
  if (nothing && empty !== undefined) return <Notice empty text={empty} />;
  return children(data);
}
