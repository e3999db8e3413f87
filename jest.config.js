const babelPresetExpo = require.resolve('babel-preset-expo', { paths: [require.resolve('expo/package.json')] });

const transform = {
  '\\.[jt]sx?$': [
    'babel-jest',
    {
      configFile: false,
      babelrc: false,
      presets: [babelPresetExpo],
      plugins: [require.resolve('./testing/dynamicImport')],
      caller: { name: 'metro', bundler: 'jest', platform: 'ios' },
    },
  ],
};

module.exports = {
  projects: [
    {
      displayName: 'app', // *.test.tsx: components and hooks, with React Native
      preset: 'jest-expo',
      transform,
      setupFilesAfterEnv: ['<rootDir>/testing/setup.ts'],
      // the icons' own choice for React Native is .mjs, which Jest can't read
      moduleNameMapper: {
        '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
      },
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
    },
    {
      displayName: 'logic', // *.test.ts: plain Node, no React Native
      testEnvironment: 'node',
      transform,
      // process.env.EXPO_PUBLIC_… is read through a module of Expo's that Node can't parse as it is
      transformIgnorePatterns: ['/node_modules/(?!expo/virtual/)'],
      moduleNameMapper: {
        '^@/(.*)$': '<rootDir>/src/$1',
        '^testing/(.*)$': '<rootDir>/testing/$1',
        '^art/(.*)$': '<rootDir>/art/$1',
        '^assets/(.*)$': '<rootDir>/assets/$1',
      },
      testMatch: ['<rootDir>/{src,backend,art,testing,scripts}/**/*.test.ts'],
    },
  ],
};
