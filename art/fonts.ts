import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import glyphs from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/Ionicons.json';
import subsetFont from 'subset-font';

const sources = join(__dirname, '../src');

/** What the app's texts are made of; the whole fonts hold Indian scripts too. */
const letters =
  Array.from({ length: 0x180 - 0x20 }, (_, index) => String.fromCharCode(0x20 + index)).join('') +
  '₹€•–—‘’“”…✓₂™\u200b';

/** The icons whose names stand as texts in the app's sources, and their outlined twins, which some parts ask for. */
export function iconsInUse() {
  const texts = readdirSync(sources, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !file.includes('.test.'))
    .flatMap(
      (file) => readFileSync(join(sources, file), 'utf8').match(/(?<=['"])[a-z][a-z-]+(?=['"])/g) ?? [],
    );
  const names = new Set(texts.flatMap((text) => [text, `${text}-outline`]));
  return Object.entries(glyphs)
    .filter(([name]) => names.has(name))
    .map(([name, code]) => ({ name, code, character: String.fromCodePoint(code) }));
}

/** The browser's fonts, small enough to wait for. Phones have the packages' own files in the app. */
export async function writeFonts() {
  const poppins = ['300Light', '400Regular', '500Medium', '600SemiBold', '700Bold'].map((style) => ({
    file: `@expo-google-fonts/poppins/${style}/Poppins_${style}.ttf`,
    characters: letters,
  }));
  const icons = iconsInUse();
  const ionicons = {
    file: '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/Ionicons.ttf',
    characters: icons.map(({ character }) => character).join(''),
  };
  const codes = Object.fromEntries(icons.map(({ name, code }) => [name, code]));
  writeFileSync(join(sources, 'assets/fonts/Ionicons.json'), `${JSON.stringify(codes, null, 2)}\n`);
  for (const { file, characters } of [...poppins, ionicons]) {
    const whole = readFileSync(join(__dirname, '../node_modules', file));
    const font = await subsetFont(whole, characters, { targetFormat: 'woff2' });
    const name = `${basename(file, '.ttf')}.woff2`;
    writeFileSync(join(sources, 'assets/fonts', name), font);
    console.log(`fonts/${name}  ${(font.length / 1024).toFixed(1)} KB`);
  }
}
