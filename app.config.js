/** What app.json leaves to the build: the file belongs to an account with Google, not to the code. */
module.exports = ({ config }) => ({
  ...config,
  android: { ...config.android, googleServicesFile: process.env.GOOGLE_SERVICES_FILE },
});
