/*
 * Leads a provider through claiming a listing: a phone number, a code, and then perhaps the plans.
 * useClaim keeps the number, the code and the progress, while this component keeps only whether
 * the dialog is open. The fields and the submit action follow from the claim's state, and the
 * parent opens the dialog through the ref.
 */
import { useImperativeHandle, useState, type Ref } from 'react';

import type { ServiceListing } from '@/api/records';
import { DigitsField } from '@/components/fields/DigitsField';
import { FieldError } from '@/components/fields/Field';
import { ResendCode } from '@/components/fields/ResendCode';
import { FormDialog } from '@/components/overlays/FormDialog';
import { ServiceSubscription } from '@/kits/plans/ServiceSubscription';
import { usePlanPurchase } from '@/kits/plans/usePlanPurchase';
import { store } from '@/store';

import { useClaim } from './useClaim';

export interface ServiceClaimHandle {
  open: () => void;
}

interface ServiceClaimProps {
  ref: Ref<ServiceClaimHandle>;
  service: ServiceListing;
  onClaimed: () => void;
}

/** How a provider takes over a listing that the operator has made, and the plans offered afterwards. */
export function ServiceClaim({ ref, service, onClaimed }: ServiceClaimProps) {
  const [isOpen, setIsOpen] = useState(false);
  const plans = usePlanPurchase('service');
  // The subscription type is read from the store at this moment, since the value of an earlier
  // render could be older than the claim.
  const claim = useClaim(service, () => {
    setIsOpen(false);
    onClaimed();
    if (store.getState().user.user?.subscriptionType === 'service_free') plans.show();
  });
  const { phone, code, otpId, error, asksForPhone, busy } = claim;

  useImperativeHandle(ref, () => ({
    open: () => {
      // With a number on the listing the code is requested at once; without one the user has to
      // enter a number first.
      if (service.phoneNumber) claim.send();
      setIsOpen(true);
    },
  }));
  // The claim lives outside the dialog and would outlast it, so cancelling resets it as well.
  const close = () => {
    setIsOpen(false);
    claim.reset();
  };

  // The plans stand outside the isOpen condition because they are shown after the dialog has gone.
  // ResendCode is keyed by otpId, so its 30 seconds start again with each new code.
  return (
    <>
      {isOpen && (
        <FormDialog
          title="Claim Your Service"
          action={otpId ? 'Confirm' : 'Get OTP'}
          busy={busy}
          closable
          onSubmit={otpId ? claim.confirm : claim.send}
          onCancel={close}
        >
          {asksForPhone ? (
            <DigitsField placeholder="Phone Number" maxLength={10} {...phone.input} />
          ) : (
            <>
              <DigitsField placeholder="OTP" maxLength={4} autoComplete="one-time-code" {...code.input} />
              <ResendCode key={otpId} seconds={30} onResend={claim.send} />
            </>
          )}
          <FieldError text={error} />
        </FormDialog>
      )}
      <ServiceSubscription purchase={plans} />
    </>
  );
}
