import type { ReactNode } from 'react';

import type { UserAccount } from '@/api/records';
import { Loaded } from '@/components/states/Loaded';
import { sideOf } from '@/kits/chat/cards/people';
import { PlanGate } from '@/kits/plans/PlanGate';

import type { CarTalk } from './settings';
import type { TalkCar } from './useTalkCar';

interface OfferGateProps {
  user: UserAccount;
  talk: CarTalk;
  car: TalkCar;
  children: ReactNode;
}

/** Offers are part of a seller's plan: a dealer's own one, or that of the car. Nobody else needs one. */
export function OfferGate({ user, talk, car, children }: OfferGateProps) {
  const sells = user.role === 'dealer' || user.role === 'user';
  if (!sells || sideOf(user, talk) !== 'Seller') return children;
  return (
    <Loaded query={car}>
      {(loaded) => (
        <PlanGate item="offers" car={loaded}>
          {children}
        </PlanGate>
      )}
    </Loaded>
  );
}
