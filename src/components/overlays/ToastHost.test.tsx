import { act, fireEvent, render, screen, within } from '@testing-library/react-native';

import { errorToast, successToast } from '@/utils/toasts';

import { Overlay } from './Overlay';
import { ToastHost } from './ToastHost';

const screenWith = (sheetOpen: boolean) => (
  <>
    <ToastHost />
    <Overlay testID="sheet" aria-label="Sheet" visible={sheetOpen} />
  </>
);
const banner = (text: string) => screen.getByText(text, { includeHiddenElements: true });

test('what is said before banners can be drawn shows as soon as they can', async () => {
  render(screenWith(false));
  act(() => successToast('Welcome'));
  await screen.findByText('Welcome', { includeHiddenElements: true });
});

test('a banner stays when the sheet under it closes, but not once it is dismissed', () => {
  const { rerender } = render(screenWith(true));
  act(() => errorToast('Not saved', 'No connection'));
  act(() => successToast('Saved'));
  rerender(screenWith(false));
  banner('Saved');

  fireEvent.press(screen.getByRole('button', { name: 'Dismiss' }));
  rerender(screenWith(true));
  expect(screen.queryByRole('button', { name: 'Dismiss' })).toBeNull();
  expect(screen.queryByRole('alert')).toBeNull();
});

test('whatever is drawn again beneath, a banner shows over the sheet, and once', () => {
  const { rerender } = render(screenWith(false));
  act(() => successToast('Saved'));
  rerender(screenWith(true));
  rerender(screenWith(true));
  act(() => errorToast('Not paid'));
  within(screen.getByTestId('sheet')).getByText('Not paid', { includeHiddenElements: true });
  expect(screen.getAllByText('Not paid', { includeHiddenElements: true })).toHaveLength(1);
});
