import type { ServiceListing } from '@/api/records';
import { nextTab } from '@/kits/listing/frame/wizardTabs';

import { serviceTabs } from './serviceTabs';

const photo = { url: 'a.jpg' };
const service: ServiceListing = { id: 'a', photos: [photo, photo] };
const submitted = { ...service, status: 'SERVICE_REVIEW_SUBMIT' };

test.each<[string, ServiceListing, open: string[], first: string]>([
  ['one photo', { id: 'a', photos: [photo] }, ['Details', 'Media'], 'Details'],
  ['two photos', service, ['Details', 'Media', 'More'], 'Details'],
  ['a submitted one', submitted, ['Details', 'Media', 'More', 'Preview'], 'Preview'],
  [
    'photos added after that',
    { ...service, status: 'SERVICE_IMAGES_UPLOADED' },
    ['Details', 'Media', 'More'],
    'Details',
  ],
])('%s: the tabs that open, and the first on view', (_, listing, open, first) => {
  expect(serviceTabs.filter((tab) => tab.opens(listing)).map(({ title }) => title)).toEqual(open);
  expect(serviceTabs[nextTab(serviceTabs, listing)]?.title).toBe(first);
});
