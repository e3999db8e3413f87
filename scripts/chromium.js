// Plain Node's kind of module, which Playwright's settings can read, too.
const { existsSync } = require('node:fs');

const usual = ['/usr/bin/chromium', '/usr/bin/chromium-browser', '/usr/bin/google-chrome'];

/** The path of the computer's own Chromium, for the browser tests; nothing where only Playwright may keep one. */
exports.findChromium = () => [process.env.CHROMIUM, ...usual].find((name) => name && existsSync(name));
