import { useState } from 'react';

import type { HandoverPanelProps } from '../handover/useHandover';
import { BankVerification } from './BankVerification';
import { OdometerVerfication } from './OdometerVerfication';
import { useOdometer } from './useOdometer';

/** An order's second and third step, which are sent together: whoever goes back to the account keeps the reading. */
export function BankAndOdometer(handover: HandoverPanelProps) {
  const [currentAccount, setcurrentAccount] = useState<string | null>(null);
  const odometer = useOdometer(handover, currentAccount);
  return handover.step === 'odometer' ? (
    <OdometerVerfication {...handover} {...odometer} />
  ) : (
    <BankVerification {...handover} {...{ currentAccount, setcurrentAccount }} />
  );
}
