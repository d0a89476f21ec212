import type { TabProps } from '../frame/wizardTabs';
import { WizardBar } from '../frame/WizardBar';

export function PriceTab({ onNext }: TabProps) {
  return <WizardBar ready onAction={onNext} />;
}
