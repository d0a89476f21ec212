import { LinkRow } from '@/components/buttons/LinkRow';
import { RowSection } from '@/components/page/Section';
import { ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { Page } from '@/shell/Page';

/** Leads to the settings of each way by which messages come. */
export function Notifications() {
  useRegisterScreen(ScreenNames.GENERAL_MENU);
  return (
    <Page title="Notifications">
      <RowSection title="Notification Type">
        <LinkRow title="Push Notifications" icon="notifications-outline" open={() => navigate('Push')} />
        <LinkRow title="SMS Notifications" icon="chatbubble-outline" open={() => navigate('SMS')} />
        <LinkRow title="Email Notifications" icon="mail-outline" open={() => navigate('Email')} />
      </RowSection>
    </Page>
  );
}
