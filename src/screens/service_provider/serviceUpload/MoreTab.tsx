import { View } from 'react-native';

import { serviceStatus } from '@/api/updateListing';
import { WizardBar } from '@/kits/listing/frame/WizardBar';
import type { TabProps } from '@/kits/listing/frame/wizardTabs';
import { AddressBox } from '@/kits/listing/location/AddressBox';
import { useSubmission } from '@/kits/listing/location/useSubmission';

import { submissionFields } from './submission';

/** Where the service is to be found: then its listing goes to the operator for review. */
export function MoreTab({ listing, user, save, onNext }: TabProps<'service'>) {
  const { place, setPlace, submit, busy } = useSubmission(
    (picked) => submissionFields(picked, user),
    (fields) => save('submission', fields),
    onNext,
  );
  const isReady = place.text !== '' || listing.status === serviceStatus.submission;
  return (
    <>
      <View style={{ flex: 1 }}>
        <AddressBox currentAddress={place} setcurrentAddress={setPlace} location={listing.location} />
      </View>
      <WizardBar ready={isReady} disabled={!isReady} loading={busy} onAction={submit} />
    </>
  );
}
