import { ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';

import { AccountPage } from '../AccountPage';
import { LinkRow } from '../LinkRow';
import { RowSection } from '../Section';

/** Leads to the settings of each way by which messages come. */
export const Notifications = () => (
  <AccountPage screen={ScreenNames.GENERAL_MENU} title="Notifications">
    <RowSection title="Notification Type">
      <LinkRow title="Push Notifications" icon="notifications-outline" open={() => navigate('Push')} />
      <LinkRow title="SMS Notifications" icon="chatbubble-outline" open={() => navigate('SMS')} />
      <LinkRow title="Email Notifications" icon="mail-outline" open={() => navigate('Email')} />
    </RowSection>
  </AccountPage>
);
