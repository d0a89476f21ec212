import type { TabProps } from '@/kits/listing/frame/wizardTabs';

import { EditForm } from '../hostedForms/EditForm';

/** The site's form saves by itself; the wizard goes on with what it has made of the listing. */
export function DetailsTab({ listing, user, readAgain, onNext }: TabProps<'service'>) {
  const goOn = () =>
    readAgain()
      .catch((error: unknown) => console.warn('Reading the listing again:', error))
      .then(onNext);
  return <EditForm id={listing.id} user={user} onComplete={goOn} />;
}
