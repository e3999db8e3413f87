const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const { missingGlobals, missingOnPhones, otherOnPhones } = require('./eslint.phones.config');

const platform = ['general', 'state', 'api', 'i18n', 'ui', 'device', 'telemetry'];
const features = [
  ...['analysis', 'colortype', 'styletype', 'body', 'styleformula', 'looks'],
  ...['wardrobe', 'catalog', 'stylist', 'chat', 'onboarding', 'profile'],
];

const privateFolders = {
  group: ['@/*/*/*', '!@/ui/*/*'], // ui/ is a shelf of controls: all of it is there to be taken
  message: "A feature's subfolders are its own: import what stands at the top of its folder.",
};
/** A relative path that leaves its folder of src/, for files so many folders deep. */
const leaving = (depth) => ({
  regex: `^(\\.\\./){${depth}}(?!(\\.\\./)*assets/)`,
  message: 'Relative paths stay inside one folder of src/: from another import "@/folder/file".',
});
const silentInBrowser = {
  name: 'react-native',
  importNames: ['Alert'],
  message: 'Use the dialog of src/device: Alert is silent in the browser.',
};
const tooLow = {
  name: 'react-native',
  importNames: ['KeyboardAvoidingView'],
  message: "Use src/ui/AboveKeyboard: React Native's own stays too low wherever its parent doesn't begin the window.",
};
const imports = (depth) => ({
  'no-restricted-imports': ['error', { patterns: [privateFolders, leaving(depth)], paths: [silentInBrowser, tooLow] }],
});

const namelessPictures = {
  selector: "ImportDeclaration[source.value='expo-image'] > ImportSpecifier[imported.name=/^Image(Background)?$/]",
  message: "Use src/ui/Image: expo-image's own is read out by its address in a browser.",
};

const unfittedText = {
  selector: "Property[key.name=/^(fontSize|lineHeight)$/]:not([value.name='undefined'])",
  message: 'Use textSize of src/ui/typography: it fits letters and lines to the window together.',
};

/** Controls whose names are agreed, but not unique: an editor's auto-import takes any of them, and it compiles. */
const namesakes = [
  ['LargeButton', 'KeyboardLargeButton', 'KeyboardLargeButton', 'rides on the keyboard'],
  ['LargeButton', 'FullWidthLargeButton', 'FullWidthLargeButton', "reaches from edge to edge at the screen's foot"],
  ['Checkmark', 'CheckmarkBadge', 'CheckmarkBadge', 'is the badge of a chosen picture'],
  ['CloseButton', 'controls.CloseButton', 'DarkCloseButton', 'is dark, for light sheets'],
].map(([name, file, alias, what]) => ({
  selector: `ImportDeclaration[source.value=/${file}$/] > ImportSpecifier[local.name='${name}']`,
  message: `This ${name} ${what}. If you want it, import { ${name} as ${alias} }.`,
}));

const noSyntax = (...found) => ({ 'no-restricted-syntax': ['error', ...found] });

module.exports = defineConfig([
  { ignores: ['dist*/**', 'android/**', 'ios/**', 'journeys/.results/**'] },
  expo,
  // what the React Compiler can't read it leaves as it is, without a word: new values at every draw
  {
    files: ['src/**/*.{ts,tsx}'],
    rules: Object.fromEntries(
      ['todo', 'hooks', 'invariant', 'unsupported-syntax', 'syntax'].map((rule) => [`react-hooks/${rule}`, 'error']),
    ),
  },
  // a table of values and the type of its values share a name; true doubles are for the compiler to find
  { files: ['**/*.{ts,tsx}'], rules: { '@typescript-eslint/no-redeclare': 'off' } },
  { files: ['**/*.{ts,tsx}'], rules: { 'import/namespace': 'off', 'import/export': 'off' } }, // `tsc` finds these, too
  { files: ['src/**'], rules: { 'import/no-mutable-exports': 'error' } }, // scripts/build.mjs tells why
  { files: ['scripts/**', '*.config.js'], languageOptions: { globals: { Buffer: 'readonly', __dirname: 'readonly' } } },
  { files: ['src/*/*.{ts,tsx}'], rules: imports(1) },
  { files: ['src/*/*/**/*.{ts,tsx}'], rules: imports(2) },
  { files: ['src/**/*.ts', 'backend/**/*.ts'], rules: noSyntax(...missingOnPhones, unfittedText) }, // tests run the backend beside the app
  {
    files: ['src/**/*.tsx'],
    rules: noSyntax(...missingOnPhones, ...otherOnPhones, ...namesakes, namelessPictures, unfittedText),
  },
  {
    files: ['src/ui/Image*.tsx', 'src/ui/alerts.tsx', 'src/ui/typography.ts', 'src/ui/*.test.tsx'],
    rules: noSyntax(...missingOnPhones),
  },
  { files: ['src/**/*.web.{ts,tsx}'], rules: noSyntax(...otherOnPhones, namelessPictures, unfittedText) },
  { files: ['src/**'], ignores: ['**/*.web.*'], rules: { 'no-restricted-globals': ['error', ...missingGlobals] } },
  { files: ['src/device/dialog.tsx'], rules: { 'no-restricted-imports': 'off' } },
  {
    files: platform.map((folder) => `src/${folder}/**/*.{ts,tsx}`),
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          patterns: [
            {
              group: features.map((feature) => `@/${feature}/*`),
              allowTypeImports: true,
              message: 'The platform folders know no feature: app/ and navigation/ put the two together.',
            },
          ],
        },
      ],
    },
  },
]);
