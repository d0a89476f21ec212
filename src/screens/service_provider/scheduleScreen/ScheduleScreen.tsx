import { ForUser } from '@/components/states/ForUser';
import { Page } from '@/shell/Page';

import { Schedule } from '../agenda/Schedule';

/** The agenda of those who have no hub that shows it. */
export const ScheduleScreen = () => (
  <Page title="Schedules" from="Back" scrolls={false}>
    <ForUser>{(user) => <Schedule user={user} />}</ForUser>
  </Page>
);
