// CommonJS, so that Playwright's settings can load it, too.
const { existsSync } = require('node:fs');

const usual = ['/usr/bin/chromium', '/usr/bin/chromium-browser', '/usr/bin/google-chrome'];

/** The path of an installed Chromium for the browser tests; undefined if only Playwright may have one. */
exports.findChromium = () => [process.env.CHROMIUM, ...usual].find((name) => name && existsSync(name));
