const { transformIgnorePatterns } = require('jest-expo/jest-preset');

/** As which phone components are tested: `PHONE=android npx jest …`. */
const phone = process.env.PHONE === 'android' ? 'android' : 'ios';

const transform = { '\\.m?[jt]sx?$': ['<rootDir>/testing/babel', { phone }] };

module.exports = {
  testTimeout: 300_000, // a slow or busy computer is no fault
  projects: [
    {
      displayName: 'app', // *.test.tsx: components and hooks, with React Native
      preset: `jest-expo/${phone}`,
      transform,
      transformIgnorePatterns: transformIgnorePatterns.map((each) =>
        each.replace('(?!(', '(?!(@shopify/flash-list|lucide|yoga-layout|'),
      ),
      setupFiles: ['<rootDir>/testing/phoneJavaScript.ts'],
      setupFilesAfterEnv: ['<rootDir>/testing/setup.ts'],
      moduleNameMapper: {
        // stand-ins that say and keep quiet about what phones do
        '^(expo-(audio|camera|file-system|image-manipulator|notifications|sensors))$': '<rootDir>/testing/phone/$1',
        // what these packages choose for React Native are modules that Jest can't read
        '^(react-redux|immer)$': '<rootDir>/node_modules/$1/dist/cjs/index.js',
      },
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
    },
    {
      displayName: 'logic', // *.test.ts: plain Node, no React Native
      testEnvironment: 'node',
      setupFiles: ['<rootDir>/testing/phoneJavaScript.ts'],
      transform,
      // process.env.EXPO_PUBLIC_… is read through a module of Expo's that Node can't parse as it is
      transformIgnorePatterns: ['/node_modules/(?!expo/virtual/)'],
      moduleNameMapper: {
        '^@react-native-async-storage/async-storage$':
          '@react-native-async-storage/async-storage/jest/async-storage-mock',
        '^@/device/(.*)$': ['<rootDir>/testing/device/$1', '<rootDir>/src/device/$1'],
        '^@/(.*)$': '<rootDir>/src/$1',
        '^testing/(.*)$': '<rootDir>/testing/$1',
        '^art/(.*)$': '<rootDir>/art/$1',
        '^assets/(.*)$': '<rootDir>/assets/$1',
      },
      testMatch: ['<rootDir>/{src,backend,art,testing,scripts}/**/*.test.ts'],
    },
  ],
};
