import { useState } from 'react';

import type { ServiceCategory } from '@/api/records';
import { ForUser } from '@/components/states/ForUser';
import { editService } from '@/kits/services/editService';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';

import { EditForm } from '../hostedForms/EditForm';
import { addFormUrl, newServiceId } from '../hostedForms/formAddresses';
import { HostedForm } from '../hostedForms/HostedForm';
import { Select } from './Select';

/** Where a provider begins a new service: its kind, then the site's form for it. The wizard has the rest. */
export function ScanService({ route: { params } }: ScreenProps<'ScanService'>) {
  const [category, setCategory] = useState<ServiceCategory>();
  const id = params?.id;
  return (
    <Page title={id ? 'Edit Service' : 'Add Service'} scrolls={false}>
      <ForUser>
        {(user) => {
          if (id) return <EditForm id={id} user={user} onComplete={() => editService(id, true)} />;
          if (!category) return <Select heading="Select a service you want to add" onChosen={setCategory} />;
          return (
            <HostedForm
              url={addFormUrl(category.id, user.email)}
              title="New service"
              resultOf={newServiceId}
              onComplete={(newId) => editService(newId, true)}
            />
          );
        }}
      </ForUser>
    </Page>
  );
}
