const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

/** Finds circles of imports. `npm test` alone does so: it takes as long as all other rules together. */
module.exports = defineConfig([
  expo.map(({ rules, ...settings }) => settings),
  { linterOptions: { reportUnusedDisableDirectives: 'off' } },
  { rules: { 'import/no-cycle': ['error', { allowUnsafeDynamicCyclicDependency: true }] } },
]);
