import { act, fireEvent, screen } from '@testing-library/react-native';

type Role = 'button' | 'checkbox' | 'combobox' | 'radio' | 'tab' | 'link';

/** Presses what is there now. Two in a row come before the screen is drawn anew, as from a quick finger. */
export const press = (name: string | RegExp, role: Role = 'button') =>
  fireEvent.press(screen.getByRole(role, { name }));

export const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

/** Waits until it's there and free, and after the press for what follows at once. */
export async function findAndPress(name: string | RegExp, role: Role = 'button') {
  const found = await screen.findByRole(role, { name, disabled: false });
  await act(async () => fireEvent.press(found));
}

export const findAndType = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);
