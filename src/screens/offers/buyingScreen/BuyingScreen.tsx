import { ForUser } from '@/components/states/ForUser';
import { Buying } from '@/kits/chat/lists/Buying';
import { ScreenNames } from '@/shell/analytics';
import { Page } from '@/shell/Page';

export const BuyingScreen = () => (
  <Page screen={ScreenNames.MY_VEHICLES_BUYING} title="Offers" from="Back" scrolls={false}>
    <ForUser>{(user) => <Buying user={user} />}</ForUser>
  </Page>
);
