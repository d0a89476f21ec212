import { pickedMeanwhile, pickFor } from './mediaPicker';

const mockKept: unknown[] = [];
jest.mock('expo-image-picker', () => ({ getPendingResultAsync: async () => mockKept.shift() ?? null }));

test('a photo taken while Android had ended the app finds what it was for, once', async () => {
  mockKept.push({ canceled: false, assets: [{ uri: 'file:///cache/1.jpg', mimeType: 'image/jpeg' }] });
  await pickFor('photos of a car');
  expect(await pickedMeanwhile('photos of another')).toEqual([]);
  expect(await pickedMeanwhile('photos of a car')).toMatchObject([
    { uri: 'file:///cache/1.jpg', name: '1.jpg' },
  ]);
  expect(await pickedMeanwhile('photos of a car')).toEqual([]);
});
