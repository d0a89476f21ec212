/*
 * Checks that the loan calculator returns to its starting values on focus, with a stubbed
 * navigation in place of a real navigator.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { LoanComponent } from './LoanComponent';

test("a list's calculator starts over when its screen is opened again", async () => {
  // Collects the listeners whatever their event, so the test can call them itself.
  const listeners: (() => void)[] = [];
  const navigation = {
    isFocused: () => true,
    addListener: (_: string, listener: () => void) => (listeners.push(listener), () => {}),
  };
  render(
    <NavigationContext value={navigation as never}>
      <LoanComponent modalVisible setModalVisible={() => {}} />
    </NavigationContext>,
  );
  await act(async () => {}); // the ring is loaded
  fireEvent(screen.getByLabelText('Loan Term:'), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });
  // One step up from the three years at the start.
  screen.getByText('4 Years');
  // Plays the screen's return to focus.
  act(() => listeners.forEach((tell) => tell()));
  screen.getByText('3 Years');
});
