import { Directory } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { Platform } from 'react-native';

import { saveAndOpen } from './saveAndOpen';

jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn(async () => {}) }));

test('Android opens the file, and keeps a copy in "Documents" if it lets the app write there', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const save = () =>
    saveAndOpen({ name: 'invoice.pdf', type: 'application/pdf', load: async () => new Uint8Array([1]) });
  const storage = new Directory('file:///sdcard/Documents');

  await save();
  expect(startActivityAsync).toHaveBeenCalledTimes(1);

  storage.create({ intermediates: true });
  await save();
  await save();
  const names = new Directory(storage, 'vantrel').list().map(({ name }) => name);
  expect(names).toEqual(['invoice.pdf', expect.stringMatching(/^\d+-invoice\.pdf$/)]);
});
