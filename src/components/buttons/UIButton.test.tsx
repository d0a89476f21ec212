/*
 * Checks when `UIButton` takes a press and when it shows its title.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { UIButton } from './UIButton';

// The last row matters most: loading disables the button only by default, so an explicit
// `disabled: false` keeps it pressable.
test.each([
  { loading: false, disabled: undefined, presses: 1 },
  { loading: true, disabled: undefined, presses: 0 },
  { loading: false, disabled: true, presses: 0 },
  { loading: true, disabled: false, presses: 1 },
])('loading $loading, disabled $disabled: takes $presses presses', ({ loading, disabled, presses }) => {
  const onPress = jest.fn();
  render(<UIButton text="Save" loading={loading} disabled={disabled} onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(onPress).toHaveBeenCalledTimes(presses);
  // The spinner replaces the title, yet the button is still found by its name.
  expect(screen.queryByText('Save') === null).toBe(loading);
});
