const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** The browser's Animated brings lists that animate, which nobody uses: they would put all list code into the start. */
const unused = /Animated(Flat|Section)List$/;
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && unused.test(name) ? { type: 'empty' } : context.resolveRequest(context, name, platform);

module.exports = config;
