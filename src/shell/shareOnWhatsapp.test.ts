import { Platform } from 'react-native';
import Share from 'react-native-share';

import { publicApi } from '@/api/request';

import { shareCarOnWhatsapp } from './shareOnWhatsapp';

jest.mock('react-native-share', () => ({
  __esModule: true,
  default: { shareSingle: jest.fn() },
  Social: { Whatsapp: 'whatsapp' },
}));
jest.mock('@/platform/files', () => ({
  convertImageToBase64: async (address: string) => (address.includes('broken') ? undefined : `<${address}>`),
}));
afterEach(() => jest.restoreAllMocks());

test('a car is shared with all of its photos that can be read', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const photos = ['front', 'broken', 'back'].map((url) => ({ url }));
  jest.spyOn(publicApi, 'get').mockResolvedValue({ Item: { photos } });
  await shareCarOnWhatsapp({ id: 'c1' } as Parameters<typeof shareCarOnWhatsapp>[0]);
  expect(Share.shareSingle).toHaveBeenCalledWith(
    expect.objectContaining({
      urls: ['data:image/jpeg;base64,<front>', 'data:image/jpeg;base64,<back>'],
      message: expect.stringContaining('c1'),
    }),
  );
});
