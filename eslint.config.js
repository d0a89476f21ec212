const { readdirSync } = require('node:fs');
const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const prettier = require('eslint-config-prettier/flat');

/** Imports go one way: each layer may use itself and what stands below it. */
const layers = [
  'app',
  'screens',
  'kits',
  'shell',
  'components',
  'store',
  'api',
  'platform|utils|theme|config|assets',
];
const folders = layers.flatMap((layer) => layer.split('|'));

const foldersOf = (place) =>
  readdirSync(place, { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map(({ name }) => name);

/** A kit may use those that stand behind it here. */
const kits = [
  ...['orders', 'auction', 'chat', 'services', 'listing', 'certification', 'identity', 'documents'],
  ...['contact', 'calls', 'payments', 'plans', 'cars', 'map'],
];
const unplaced = foldersOf('src/kits').filter((kit) => !kits.includes(kit));
if (unplaced.length > 0)
  throw new Error(`Give these kits their place in eslint.config.js: ${unplaced.join(', ')}`);

const areas = foldersOf('src/screens');

/** Too heavy for a file that several screens share, since every start loads it. */
const heavyPackages = [
  '@react-native-ml-kit/text-recognition',
  'barcode-detector',
  'expo-audio',
  'expo-camera',
  'expo-video',
  'html2canvas',
  'leaflet',
  'react-native-gesture-handler',
  'react-native-maps',
  'react-native-qrcode-svg',
  'react-native-reanimated',
  'react-native-svg',
  'react-native-view-shot',
  'tesseract.js',
];

/**
 * What may not be imported, everywhere in src or only in some `folders`. Rules about what browsers load at once
 * (`inBundles`) leave `import()`, types and tests alone, those about the app itself (`inApp`) only tests. ESLint keeps only
 * the last setting of a rule that fits a file, so a further pattern belongs in this list, not into a block of its own.
 */
const importRules = [
  ...layers.slice(1).map((layer, index) => ({
    folders: layer.split('|'),
    regex: `(^@|\\.\\.)/(${layers.slice(0, index + 1).join('|')})(/|$)`,
    message: 'Imports go one way: this stands above.',
  })),
  ...areas.map((area) => ({
    folders: [`screens/${area}`],
    regex: `^@/screens/|\\.\\./(${areas.filter((other) => other !== area).join('|')})/`,
    message: 'What areas share is a kit; screens are reached by route name.',
  })),
  ...kits.slice(1).map((kit, index) => ({
    folders: [`kits/${kit}`],
    regex: `(^@/kits|\\.\\.)/(${kits.slice(0, index + 1).join('|')})/`,
    message: 'Kits import one another one way: this one stands in front.',
  })),
  {
    regex: '^(\\.\\./)+(art|e2e|scripts|server)(/|$)',
    message: 'The app holds nothing of what builds, tests or serves it.',
    inApp: true,
  },
  { regex: '^react$', importNames: ['lazy'], message: 'Use components/states/later: it tries again.' },
  { regex: '^(expo-image|react-native)$', importNames: ['Image'], message: 'Use components/media/Image.' },
  {
    regex: `^(${heavyPackages.join('|')})(/|$)`,
    message: 'Heavy: only its module in src/platform/heavy imports it.',
    inBundles: true,
  },
  {
    regex: '/heavy/|/utils/html$',
    message: 'Heavy: load it with import() where it is needed.',
    inBundles: true,
  },
];

/** ESLint's own rule knows `import … from` only. */
const restrictLaterImports = {
  meta: { schema: false },
  create: (context) => ({
    ImportExpression({ source }) {
      const broken = context.options.find(({ regex }) => new RegExp(regex).test(source.value));
      if (broken) context.report({ node: source, message: broken.message });
    },
  }),
};

const restrictImports = (files, rules) => {
  const patterns = rules.map(({ folders, inBundles = false, inApp, ...pattern }) => ({
    ...pattern,
    allowTypeImports: inBundles,
  }));
  const later = rules.filter(({ inBundles, importNames }) => !inBundles && !importNames);
  return {
    files,
    rules: {
      'no-restricted-imports': ['error', { patterns }],
      'house/no-restricted-later-imports': ['error', ...later],
    },
  };
};

const places = [...folders, ...areas.map((area) => `screens/${area}`), ...kits.map((kit) => `kits/${kit}`)];

const importBlocks = places.flatMap((folder) => {
  const holds = (place) => folder === place || folder.startsWith(`${place}/`);
  const rules = importRules.filter((rule) => rule.folders?.some(holds) ?? true);
  return [
    restrictImports([`src/${folder}/**`], rules),
    restrictImports(
      [`src/${folder}/heavy/**`],
      rules.filter(({ inBundles }) => !inBundles),
    ),
    restrictImports(
      [`src/${folder}/**/*.test.{ts,tsx}`],
      rules.filter(({ inBundles, inApp }) => !inBundles && !inApp),
    ),
  ];
});

/** What hands its properties to a native view, which doesn't know the `aria-` names; and our own pickers. */
const olderNames = '/^(Image|ShownImage|ActivityIndicator|Switch|DropDown|DropdownPicker|UIDropdown)$/';

const ariaRules = [
  {
    selector: `JSXOpeningElement[name.name!=${olderNames}] > JSXAttribute[name.name=/^accessibility(Label|Role|LiveRegion)$/]`,
    message: 'Use aria-label, role and aria-live.',
  },
  {
    selector: `JSXOpeningElement[name.name=${olderNames}] > JSXAttribute[name.name=/^aria-(label|live)$/]`,
    message: 'It would get lost here: use accessibilityLabel.',
  },
];

module.exports = defineConfig([
  expo,
  prettier,
  { ignores: ['dist/**', 'public/readers/**', '.expo/**', 'android/**', 'ios/**'] },
  {
    rules: {
      'import/order': [
        'warn',
        {
          groups: [['builtin', 'external'], 'internal', ['parent', 'sibling', 'index']],
          'newlines-between': 'always',
          pathGroups: [{ pattern: '@/**', group: 'internal' }],
        },
      ],
    },
  },
  {
    // What React's compiler can't read yet, it leaves as it is, and that is then drawn again each time.
    files: ['src/**/*.{ts,tsx}'],
    rules: { 'react-hooks/todo': 'warn' },
  },
  {
    // The type of a record follows from its reader: as an interface, it has a name in messages.
    files: ['**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-empty-object-type': ['warn', { allowInterfaces: 'with-single-extends' }],
    },
  },
  {
    // `useLocalServer` prepares a whole test file, and Playwright's `use` is no hook.
    files: ['src/**/*.test.{ts,tsx}', 'e2e/**'],
    rules: { 'react-hooks/rules-of-hooks': 'off' },
  },
  {
    // Other packages' views know the older names only.
    files: ['src/**/*.tsx'],
    ignores: ['src/platform/**', 'src/assets/**'],
    rules: { 'no-restricted-syntax': ['error', ...ariaRules] },
  },
  { plugins: { house: { rules: { 'no-restricted-later-imports': restrictLaterImports } } } },
  ...importBlocks,
]);
