import { Notice } from '@/components/states/Notice';

import { TabHead } from './TabHead';

/** Nobody can ask for a quote yet. */
export const Quotes = () => (
  <>
    <TabHead title="Quotes" />
    <Notice empty text="No Quotes Are Found" />
  </>
);
