import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef, useState } from 'react';

/**
 * The steps of a form that is one page. However Back is pressed, it leads one step back; whatever else leaves the page
 * does so, as does Back within `leave`.
 */
export function useSteps() {
  const navigation = useNavigation();
  const [step, setStep] = useState(0);
  const leaving = useRef(false);
  usePreventRemove(step > 0, ({ data: { action } }) => {
    if (!leaving.current && ['GO_BACK', 'POP'].includes(action.type)) setStep(step - 1);
    else navigation.dispatch(action);
  });
  return {
    step,
    goOn: () => setStep(step + 1),
    leave: (go: () => void) => {
      leaving.current = true;
      go();
    },
  };
}
