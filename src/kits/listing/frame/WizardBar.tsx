import { useNavigation } from '@react-navigation/native';

import { StepBar, type StepBarProps } from '@/components/page/StepBar';

const ask = {
  question: 'Are you sure do you want to exit the listing of this vehicle?',
  no: 'Back to listing',
};

/** The bar at the foot of each tab of a listing, which isn't left without a question. */
export function WizardBar(props: Omit<StepBarProps, 'exit'>) {
  const navigation = useNavigation();
  const onExit = () => navigation.canGoBack() && navigation.goBack();
  return <StepBar {...props} exit={{ ask, onExit, holdsBack: true }} />;
}
