import { act, render, screen, userEvent } from '@testing-library/react-native';
import { shareAsync } from 'expo-sharing';

import { saveAndOpen } from '@/platform/saveAndOpen';

import { OpenedFile } from './OpenedFile';

jest.mock('expo-sharing', () => ({ shareAsync: jest.fn(async () => {}) }));

const load = async () => new Uint8Array([1, 2, 3]);

test('an iPhone shows a saved document, from where it can be shared', async () => {
  const user = userEvent.setup();
  render(<OpenedFile />);
  await act(() => saveAndOpen({ name: '1-Bill of Sale.pdf', type: 'application/pdf', load }));

  await screen.findByText('1-Bill of Sale.pdf');
  expect(shareAsync).not.toHaveBeenCalled();
  await user.press(screen.getByText('Share'));
  expect(shareAsync).toHaveBeenCalledWith(expect.stringMatching(/^file:.*1-Bill%20of%20Sale\.pdf$/), {
    mimeType: 'application/pdf',
  });
  await user.press(screen.getByLabelText('Close'));
  expect(screen.queryByText('Share')).toBeNull();
});

test('what might be a page with scripts of its own is only offered to be sent on', async () => {
  render(<OpenedFile />);
  jest.mocked(shareAsync).mockClear();
  await saveAndOpen({ name: '1.html', type: 'image/html', load });
  expect(shareAsync).toHaveBeenCalled();
  expect(screen.queryByText('Share')).toBeNull();
});
