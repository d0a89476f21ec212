import type { ReactNode } from 'react';

import type { UserAccount } from '@/api/records';
import { Loaded } from '@/components/states/Loaded';
import { PlanGate } from '@/kits/plans/PlanGate';

import { sideOf, type CarTalk } from './carChat';
import { useCarPlans } from './useCarPlans';

interface OfferGateProps {
  user: UserAccount;
  talk: CarTalk;
  children: ReactNode;
}

/** Offers are part of a seller's plan: a dealer's own one, or that of the car. Nobody else needs one. */
export function OfferGate({ user, talk, children }: OfferGateProps) {
  const isSeller = sideOf(user, talk) === 'Seller';
  const byCar = isSeller && user.role === 'user';
  const car = useCarPlans(talk.carId, { enabled: byCar });

  if (!isSeller) return children;
  if (!byCar) return <PlanGate item="offers">{children}</PlanGate>;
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
