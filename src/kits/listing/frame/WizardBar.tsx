import { useNavigation } from '@react-navigation/native';
import { createContext, use, type Ref } from 'react';

import { StepBar, type StepBarHandle, type StepBarProps } from '@/components/page/StepBar';

const ask = {
  question: 'Are you sure do you want to exit the listing of this vehicle?',
  no: 'Back to listing',
};

/** Gives a wizard's tiles the bar of the tab on view: another tab asks the same question. */
export const BarOnView = createContext<Ref<StepBarHandle>>(null);

/** The bar at the foot of each tab of a listing. */
export function WizardBar(props: Omit<StepBarProps, 'ref' | 'exit'>) {
  const navigation = useNavigation();
  const onExit = () => navigation.canGoBack() && navigation.goBack();
  return <StepBar ref={use(BarOnView)} {...props} exit={{ ask, onExit }} />;
}
