import { Platform } from 'react-native';
import Share from 'react-native-share';

import { publicApi, type Unread } from '@/api/request';
import { S3_URL } from '@/config';

import { shareCarOnWhatsapp } from './shareOnWhatsapp';

jest.mock('react-native-share', () => ({
  __esModule: true,
  default: { isPackageInstalled: jest.fn(async () => ({ isInstalled: true })), shareSingle: jest.fn() },
  Social: { Whatsapp: 'whatsapp' },
}));
jest.mock('@/platform/files', () => ({
  keepPicture: async (address: string) => (address.includes('broken') ? undefined : `file:///${address}`),
}));

beforeEach(() => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.mocked(Share.shareSingle).mockClear();
});
afterEach(() => jest.restoreAllMocks());

/** Shares a car with such photos, and gives what WhatsApp has got. */
async function shared(...photos: string[]) {
  const record = { Item: { photos: photos.map((url) => ({ url })) } };
  jest.spyOn(publicApi, 'get').mockResolvedValue(record as object as Unread);
  await shareCarOnWhatsapp({ id: 'c1' } as Parameters<typeof shareCarOnWhatsapp>[0]);
  return jest.mocked(Share.shareSingle).mock.lastCall?.[0];
}

test('a car is shared with all of its photos that can be read', async () => {
  expect(await shared('https://cdn.example.com/front', 'broken', 'back')).toMatchObject({
    urls: ['file:///https://cdn.example.com/front', `file:///${S3_URL}back`],
    message: expect.stringContaining('c1'),
  });
});

test('without a photo, the text goes alone: the package fails on an empty list', async () => {
  expect(await shared('broken')).not.toHaveProperty('urls');
});

test('without WhatsApp nothing is handed to another app', async () => {
  jest.mocked(Share.isPackageInstalled).mockResolvedValueOnce({ isInstalled: false, message: '' });
  await expect(shared('front')).rejects.toThrow();
  expect(Share.shareSingle).not.toHaveBeenCalled();
});
