process.env.TZ = 'Asia/Seoul';

const common = {
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    // As the bundler does for the browser build.
    '^@react-native/assets-registry/registry$': 'react-native-web/dist/modules/AssetRegistry',
  },
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community)?|@react-navigation|@mj-studio|expo(nent)?|@expo(nent)?/.*|react-native-.*|@shopify/flash-list|jotai|yoga-layout)/?)',
  ],
};

/** The modules of a phone, as far as they load without one. */
const phone = (system) => ({
  displayName: system,
  preset: `jest-expo/${system}`,
  roots: ['<rootDir>/src'],
  resolver: 'react-native-reanimated/jest/resolver',
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    // As the bundler does for phones; their other builds hold no working worklets.
    '^(react-native-(gesture-handler|collapsible-tab-view))$':
      '<rootDir>/node_modules/$1/src/index',
  },
  transformIgnorePatterns: common.transformIgnorePatterns,
  setupFiles: ['<rootDir>/jest.phones.js'],
  testMatch: ['**/*.native.test.tsx'],
});

module.exports = {
  // A machine that does everything at once is slow, not wrong.
  testTimeout: 30_000,
  projects: [
    {
      ...common,
      displayName: 'app',
      preset: 'jest-expo/web',
      roots: ['<rootDir>/src'],
      setupFiles: ['<rootDir>/jest.setup.js'],
      testMatch: ['**/*.test.ts', '**/*.test.tsx'],
      testPathIgnorePatterns: ['/node_modules/', '\\.native\\.test\\.'],
    },
    phone('android'),
    phone('ios'),
    {
      ...common,
      displayName: 'tools',
      testEnvironment: 'node',
      roots: ['<rootDir>/server', '<rootDir>/scripts'],
      transform: { '\\.[jt]sx?$': ['babel-jest', { presets: ['babel-preset-expo'] }] },
      testMatch: ['**/*.test.ts'],
    },
  ],
};
