import { readFileSync } from 'node:fs';
import { TextDecoder } from 'node:util';

import codes from './fonts/Ionicons.json';

test("the browser's icon font holds every icon that the app names; if not, run `npm run art`", async () => {
  // Expo's own, which tests get, doesn't know the encoding that the font tools ask for.
  Object.assign(globalThis, { TextDecoder });
  const { default: subsetFont } = await import('subset-font');
  const { iconsInUse } = await import('../../art/fonts');

  const font = readFileSync('src/assets/fonts/Ionicons.woff2');
  const withOnly = async (character: string) =>
    (await subsetFont(font, character, { targetFormat: 'woff2' })).toString('base64');
  const nothing = await withOnly('\uffff');
  const missing = [];
  const known: Record<string, number> = codes;
  for (const { name, character } of iconsInUse()) {
    if (!known[name] || (await withOnly(character)) === nothing) missing.push(name);
  }
  expect(missing).toEqual([]);
});
