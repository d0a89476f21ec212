import type { CarListing } from '@/api/records';
import { PageTabs } from '@/components/page/PageTabs';

import { CarDeails } from './CarDeails';
import { Condition } from './Condition';
import { Features } from './Features';

const tabs = [
  { text: 'Details', Contents: CarDeails },
  { text: 'Features', Contents: Features },
  { text: 'Condition', Contents: Condition },
];

/** All that is told about a car, on its page and in its seller's preview. */
export const CarTabs = ({ car }: { car: CarListing }) => <PageTabs tabs={tabs} contents={{ car }} />;
