/**
 * Builds the lint rules that hold the app's structure together, on top of Expo's own set. The
 * order of `layers` is turned into import bans twice: as zones for resolved file paths, and as
 * patterns for imports that begin with `@/`. The folders under the pages directory are read when
 * the config loads and become features closed to each other except for their index. Further rules
 * keep browser globals and some parts of react-native out of ordinary code.
 */
const { readdirSync } = require('node:fs');

const expo = require('eslint-config-expo/flat');
const globals = require('globals');

/** Layers, lowest first: a file imports from its own layer and from those before it. */
const layers = [
  ['theme', 'records'],
  ['platform'],
  ['utils'],
  ['rules'],
  ['services', 'storage'],
  ['state'],
  ['ui/components', 'ui/layouts', 'ui/gallery'],
  ['ui/hooks'],
  ['ui/pages', 'contexts'],
  ['App'],
];

/**
 * Types may still be imported, since they are gone at run time and draw nothing without the app's
 * defaults.
 */
const ownTexts = {
  name: 'react-native',
  importNames: ['Text', 'TextInput', 'ScrollView'],
  allowTypeImports: true,
  message: "Take it from '@/ui/components/native', which sets the app's defaults.",
};

/**
 * A second entry for the same package, so that these names get a message of their own.
 */
const ownScreen = {
  name: 'react-native',
  importNames: ['useWindowDimensions', 'Dimensions'],
  message: "Take it from '@/platform/screen': a browser's window may be wider than the app.",
};

/** What a browser has and a phone has not. TypeScript knows them all the same. */
const browserGlobals = [
  'window',
  'document',
  'location',
  'history',
  'navigator',
  'localStorage',
  'sessionStorage',
  'indexedDB',
  'matchMedia',
  'getComputedStyle',
  'DOMParser',
  'ResizeObserver',
  'IntersectionObserver',
  'MutationObserver',
  'alert',
  'confirm',
  'prompt',
];

/**
 * The rule reports bare names that refer to the global: a parameter called `location` passes, a
 * plain `location.href` does not.
 */
const phoneRules = {
  files: ['src/**/*.{ts,tsx}'],
  // The browser's versions of what phones do by other means.
  ignores: [
    '**/*.test.{ts,tsx}',
    'src/platform/**',
    'src/settings.ts',
    'src/testing/**',
    'src/ui/layouts/TabView/collapsible/*',
  ],
  rules: {
    'no-restricted-globals': [
      'error',
      ...browserGlobals.map((name) => ({
        name,
        message: 'Phones have none: put what needs it in src/platform, with a version for them.',
      })),
    ],
  },
};

const NOT_FROM_ABOVE = 'Nothing below imports from above.';
const NOT_FROM_INSIDE = 'A feature uses what another exports from its index, or its routes.';
/**
 * Tests may import from any layer and from inside any feature; the patterns cover
 * `.native.test.tsx` as well.
 */
const withoutTests = ['**/*.test.ts', '**/*.test.tsx'];

/**
 * Relative to the working directory, so ESLint has to be started at the project's root, or reading
 * the folder fails.
 */
const pages = './src/ui/pages';
/**
 * Each entry directly in this folder counts as a feature, so a new one is closed off without a
 * change here.
 */
const features = readdirSync(pages);
/**
 * Written relative to the pages folder, as `except` expects beside `from`. The ending is fixed: an
 * `index.tsx` would not be let through.
 */
const indexes = features.map((name) => `${name}/index.ts`);

/** The same as below for paths that lead from file to file, as editors like to write them. */
const pathRules = {
  files: ['src/**/*.{ts,tsx}'],
  ignores: withoutTests,
  rules: {
    'import/no-restricted-paths': [
      'error',
      {
        zones: [
          ...layers.slice(0, -1).map((own, level) => ({
            target: own.map((folder) => `./src/${folder}`),
            from: layers
              .slice(level + 1)
              .flat()
              .map((folder) => `./src/${folder}`),
            message: NOT_FROM_ABOVE,
          })),
          ...features.map((name) => ({
            target: `${pages}/${name}`,
            from: pages,
            except: [name, ...indexes],
            message: NOT_FROM_INSIDE,
          })),
          { target: './src/contexts', from: pages, except: indexes, message: NOT_FROM_INSIDE },
        ],
      },
    ],
  },
};

/**
 * One config object for each layer. When several objects set the same rule for a file, the last
 * one's options replace the others instead of adding to them, so a further import ban for these
 * folders belongs in this list. The ignored files get none of it, which lets them take the
 * originals from react-native.
 */
const layerRules = layers.map((own, level) => {
  // For `utils` this is everything from `rules` to `App`. For `App` it is empty, and the `false`
  // that its pattern then becomes is filtered out below.
  const above = layers.slice(level + 1).flat();
  return {
    files: own.map((folder) => `src/${folder}/**/*.{ts,tsx}`),
    ignores: [...withoutTests, 'src/ui/components/native.tsx', 'src/platform/screen/*'],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          paths: [ownTexts, ownScreen],
          patterns: [
            above.length > 0 && {
              group: above.flatMap((folder) => [`@/${folder}`, `@/${folder}/*`]),
              message: NOT_FROM_ABOVE,
            },
            ...(own.includes('ui/pages')
              ? [
                  {
                    regex: '^@/ui/pages/[^/]+/(?!index$)',
                    message: NOT_FROM_INSIDE,
                  },
                ]
              : []),
          ].filter(Boolean),
        },
      ],
    },
  };
});

// Later entries win over earlier ones for the same rule, so Expo's set comes before the app's own.
// The first entry holds nothing but `ignores`, which takes those folders out of linting
// altogether; beside other keys it would only narrow that one entry.
module.exports = [
  { ignores: ['dist/', 'android/', 'ios/', '.expo/', '.cache/', 'src/utils/codes/data/'] },
  ...expo,
  {
    rules: {
      'import/no-duplicates': 'error',
      'no-restricted-syntax': [
        'error',
        {
          selector: 'ExportAllDeclaration[exportKind!="type"]',
          message: 'Name what is handed on: a star runs the whole file at the start of the app.',
        },
        {
          selector:
            'CallExpression[callee.name=/^useAnimated/] MemberExpression[object.name="Color"]',
          message: 'Take the colour out first: on phones a class is empty where animations run.',
        },
      ],
      // Timers and server events end in a state that an effect sets.
      'react-hooks/set-state-in-effect': 'off',
      // It takes the refs that a hook hands out in a record for values of its own.
      'react-hooks/immutability': 'off',
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-require-imports': [
        'error',
        { allow: ['\\.(woff2|png|gif|webp|mp4)$'] },
      ],
      '@typescript-eslint/no-empty-object-type': [
        'error',
        { allowInterfaces: 'with-single-extends' },
      ],
      '@typescript-eslint/consistent-type-imports': [
        'error',
        { fixStyle: 'inline-type-imports', disallowTypeAnnotations: false },
      ],
    },
  },
  {
    // Packages, then the app's own folders, then what lies nearby.
    files: ['src/**/*.{ts,tsx}'],
    rules: {
      'import/order': [
        'error',
        {
          groups: [['builtin', 'external'], 'internal', ['parent', 'sibling', 'index']],
          pathGroups: [{ pattern: '@/**', group: 'internal' }],
          pathGroupsExcludedImportTypes: [],
          'newlines-between': 'always',
        },
      ],
    },
  },
  { files: ['**/*.{js,mjs}'], languageOptions: { globals: globals.node } },
  { files: ['**/*.test.{ts,tsx}'], languageOptions: { globals: globals.jest } },
  // Playwright hands a fixture on with a function that it calls `use`.
  { files: ['e2e/**'], rules: { 'react-hooks/rules-of-hooks': 'off', 'no-empty-pattern': 'off' } },
  phoneRules,
  pathRules,
  ...layerRules,
];
