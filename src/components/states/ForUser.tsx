import { Fragment, type ReactNode } from 'react';

import type { UserAccount } from '@/api/records';
import { useStore, useStoreDispatch } from '@/store';
import { getUserRequest, isSignedOut } from '@/store/user';

import { Failed } from './Failed';
import { LoadingMark } from './LoadingMark';
import { SignedOutPrompt } from './SignedOutPrompt';

export interface ForUserProps {
  /** Stands in for it while nobody is signed in. */
  signedOut?: ReactNode;
  /** Goes around all that stands in for it. */
  frame?: (standIn: ReactNode) => ReactNode;
  children: (user: UserAccount) => ReactNode;
}

const signIn = <SignedOutPrompt />;
const bare = (standIn: ReactNode) => standIn;

/** What belongs to the signed-in user, and starts over with another one. */
export function ForUser({ signedOut: prompt = signIn, frame = bare, children }: ForUserProps) {
  const dispatch = useStoreDispatch();
  const user = useStore((state) => state.user.user);
  const signedOut = useStore(isSignedOut);
  const missing = useStore((state) => state.user.failed && !state.user.loading);

  if (user) return <Fragment key={user.userId}>{children(user)}</Fragment>;
  if (signedOut) return frame(prompt);
  if (missing) {
    const retry = () => dispatch(getUserRequest());
    return frame(<Failed onRetry={retry} />);
  }
  return frame(<LoadingMark />);
}
