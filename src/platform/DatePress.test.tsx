import { fireEvent, render, screen } from '@testing-library/react-native';

import { DatePress } from './DatePress';

test('"Done" takes what the wheel shows, not a date from before those that may be chosen', () => {
  const pick = jest.fn();
  const [old, today] = [new Date(2020, 0, 1), new Date(2030, 0, 1)];
  render(<DatePress mode="date" label="Day" value={old} minimum={today} onView onPick={pick} />);
  fireEvent.press(screen.getByLabelText('Day'));
  fireEvent.press(screen.getByText('Done'));
  expect(pick).toHaveBeenCalledWith(today);
});
