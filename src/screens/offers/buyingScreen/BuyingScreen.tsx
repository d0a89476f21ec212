import { ForUser } from '@/components/states/ForUser';
import { Buying } from '@/kits/chat/lists/Buying';
import { ScreenNames } from '@/shell/analytics';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';

export const BuyingScreen = ({ route }: ScreenProps<'Offers' | 'BuyingScreen'>) => (
  <Page screen={ScreenNames.MY_VEHICLES_BUYING} title="Offers" from="Back" scrolls={false}>
    <ForUser>{(user) => <Buying user={user} first={route.params.view} />}</ForUser>
  </Page>
);
