import type { WizardTab } from '@/kits/listing/frame/wizardTabs';

import { ConditionTab } from '../condition/ConditionTab';
import { DetailsTab } from '../details/DetailsTab';
import { MoreTab } from '../more/MoreTab';
import { PreviewTab } from '../preview/PreviewTab';
import { PriceTab } from '../price/PriceTab';
import { CarMedia } from './CarMedia';
import { checkPriceData, getCarDetailsCheck, hasConditions, hasPhotos, isUnderReview } from './completeness';

export const carTabs: WizardTab[] = [
  { title: 'Details', icon: 'reader', opens: () => true, done: getCarDetailsCheck, Tab: DetailsTab },
  { title: 'Media', icon: 'images', opens: getCarDetailsCheck, done: hasPhotos, Tab: CarMedia },
  { title: 'Condition', icon: 'car', opens: hasPhotos, done: hasConditions, Tab: ConditionTab },
  { title: 'Price', icon: 'pricetag', opens: hasConditions, done: checkPriceData, Tab: PriceTab },
  {
    title: ({ role }) => (role === 'dealer' ? 'Location' : 'More'),
    icon: 'location',
    opens: checkPriceData,
    done: isUnderReview,
    Tab: MoreTab,
  },
  { title: 'Preview', icon: 'eye', opens: isUnderReview, Tab: PreviewTab },
];
