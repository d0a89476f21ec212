import type { ReactNode } from 'react';

import { ForUser } from '@/components/states/ForUser';
import { Loaded } from '@/components/states/Loaded';
import { Page } from '@/shell/Page';
import type { RouteParams } from '@/shell/routeParams';

import { useServiceOrder, type StepProps } from './useServiceOrder';

interface StepPageProps {
  title: string;
  /** Names the order. */
  params: RouteParams['ServiceOrder'];
  scrollEnabled?: boolean;
  children: (step: StepProps) => ReactNode;
}

/** A step that takes a page of its own: the way back leads to the order. */
export function StepPage({ title, params, scrollEnabled, children }: StepPageProps) {
  const { order, merge, look } = useServiceOrder(params);
  return (
    <Page title={title} from="Order" showNotifications={false} scrollEnabled={scrollEnabled}>
      <ForUser>
        {(user) => (
          <Loaded query={order} failed="Couldn't get order">
            {(record) => children({ user, record, merge, look })}
          </Loaded>
        )}
      </ForUser>
    </Page>
  );
}
