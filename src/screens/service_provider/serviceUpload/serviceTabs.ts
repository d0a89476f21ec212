import type { ServiceListing } from '@/api/records';
import { serviceStatus } from '@/api/updateListing';
import type { WizardTab } from '@/kits/listing/frame/wizardTabs';
import { MIN_PHOTOS } from '@/kits/listing/media/mediaParts';

import { DetailsTab } from './DetailsTab';
import { MoreTab } from './MoreTab';
import { PreviewTab } from './PreviewTab';
import { ServiceMedia } from './ServiceMedia';

const always = () => true;
const hasPhotos = ({ photos = [] }: ServiceListing) => photos.length >= MIN_PHOTOS;
const isUnderReview = ({ status }: ServiceListing) => status === serviceStatus.submission;

export const serviceTabs: WizardTab<'service'>[] = [
  { title: 'Details', icon: 'reader', opens: always, done: always, Tab: DetailsTab },
  { title: 'Media', icon: 'images', opens: always, done: hasPhotos, Tab: ServiceMedia },
  { title: 'More', icon: 'location', opens: hasPhotos, done: isUnderReview, Tab: MoreTab },
  { title: 'Preview', icon: 'eye', opens: isUnderReview, Tab: PreviewTab },
];
