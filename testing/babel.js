const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const babelJest = require('babel-jest').default;

const babelPresetExpo = require.resolve('babel-preset-expo', { paths: [require.resolve('expo/package.json')] });

/** Translates a file as Metro does for a phone. */
const translatorFor = (platform) =>
  babelJest.createTransformer({
    configFile: false,
    babelrc: false,
    presets: [babelPresetExpo],
    plugins: [require.resolve('./dynamicImport')],
    caller: { name: 'metro', bundler: 'jest', engine: 'hermes', platform },
  });

/** What else decides about the result: this file, the one beside it, and the versions of all packages. */
const settings = createHash('sha1').update(process.version);
for (const name of ['./babel', './dynamicImport', '../package-lock.json'])
  settings.update(readFileSync(require.resolve(name)));

/**
 * Babel for Jest. Code only differs between the phones where it reads EXPO_OS: all else is translated once, and the tests
 * as on the other phone find it in Jest's cache.
 */
module.exports = {
  createTransformer({ phone }) {
    const platformOf = (text) => (text.includes('EXPO_OS') ? phone : 'ios');
    return {
      canInstrument: true,
      getCacheKey: (text, file, { instrument }) =>
        settings
          .copy()
          .update([platformOf(text), file, instrument, text].join('\n'))
          .digest('hex'),
      process: (text, file, options) => translatorFor(platformOf(text)).process(text, file, options),
    };
  },
};
