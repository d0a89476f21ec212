import type { ReactNode } from 'react';

import { ForUser, type ForUserProps } from '@/components/states/ForUser';

import { Page } from './Page';

const withWayBack = (standIn: ReactNode) => (
  <Page from="Back" showNotifications={false} scrolls={false}>
    {standIn}
  </Page>
);

/** `ForUser` around a whole `Page`, whose title comes with what the user sees: without a user there's a way back too. */
export const UserPage = ({ children }: Pick<ForUserProps, 'children'>) => (
  <ForUser frame={withWayBack}>{children}</ForUser>
);
