import { ForUser } from '@/components/states/ForUser';
import { Buying } from '@/kits/chat/lists/Buying';
import { ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';

export function BuyingScreen({ route }: ScreenProps<'Offers' | 'BuyingScreen'>) {
  useRegisterScreen(ScreenNames.MY_VEHICLES_BUYING);
  return (
    <Page title="Offers" from="Back" scrolls={false}>
      <ForUser>{(user) => <Buying user={user} first={route.params.view} />}</ForUser>
    </Page>
  );
}
