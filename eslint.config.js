const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const prettier = require('eslint-config-prettier/flat');

/** Imports go one way: each layer may use itself and what stands below it. */
const layers = ['app', 'screens', 'shell', 'components|store|api', 'platform|utils|theme|config'];
const ownScreen = {
  regex: '^@/screens/[^/]+/([^/]+)/\\1$',
  message: 'Screens are reached by route name.',
};
const ownImage = { regex: '^expo-image$', importNames: ['Image'], message: 'Use components/media/Image.' };
const layerRules = layers.slice(1).flatMap((layer, index) => {
  const above = layers.slice(0, index + 1).join('|');
  return layer.split('|').map((folder) => ({
    files: [`src/${folder}/**`],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          patterns: [
            {
              regex: `(^@|\\.\\.)/(${above})(/|$)`,
              message: `src/${folder} stands below: it may not use this.`,
            },
            ownScreen,
            ownImage,
          ],
        },
      ],
    },
  }));
});

module.exports = defineConfig([
  expo,
  prettier,
  { ignores: ['dist/**', '.expo/**', 'android/**', 'ios/**'] },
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
    // `useLocalServer` prepares a whole test file, and Playwright's `use` is no hook.
    files: ['src/**/*.test.{ts,tsx}', 'e2e/**'],
    rules: { 'react-hooks/rules-of-hooks': 'off' },
  },
  ...layerRules,
]);
