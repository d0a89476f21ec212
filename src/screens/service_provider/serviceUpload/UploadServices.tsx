import type { UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { Loaded } from '@/components/states/Loaded';
import { Notice } from '@/components/states/Notice';
import { mayChange } from '@/kits/listing/frame/mayChange';
import { useListing } from '@/kits/listing/frame/useListing';
import { Wizard } from '@/kits/listing/frame/Wizard';
import { navigate } from '@/shell/navigation';
import { Page } from '@/shell/Page';
import type { RouteParams, ScreenProps } from '@/shell/routeParams';
import { UserPage } from '@/shell/UserPage';

import { serviceTabs } from './serviceTabs';

/** Where the owner of a service completes its listing, and changes it later. */
export const UploadServices = ({ route }: ScreenProps<'ServiceUpload'>) => (
  <UserPage>{(user) => <ServiceWizard user={user} {...route.params} />}</UserPage>
);

const loadService = async (id: string) => (await api.get('vendor', { id })).Item;

type ServiceWizardProps = RouteParams['ServiceUpload'] & {
  user: UserAccount;
};

function ServiceWizard({ user, id, hasDetails }: ServiceWizardProps) {
  const { query, ...actions } = useListing('service', id, loadService);
  return (
    <Page title={query.data?.name} from="Back" showNotifications={false} scrolls={false}>
      <Loaded query={query}>
        {(service) =>
          mayChange(user, service.ownerId) ? (
            <Wizard
              tabs={serviceTabs}
              after={hasDetails ? 0 : undefined}
              listing={service}
              user={user}
              {...actions}
            />
          ) : (
            <OfSomebodyElse id={id} readAgain={query.refetch} />
          )
        }
      </Loaded>
    </Page>
  );
}

/** The service's page lets people claim it, and leads back here. */
function OfSomebodyElse({ id, readAgain }: { id: string; readAgain: () => unknown }) {
  useRefetchOnFocus(readAgain);
  return (
    <Notice
      text="Only the owner may change this"
      button="View Service"
      onPress={() => navigate('ServiceDetails', { id })}
    />
  );
}
