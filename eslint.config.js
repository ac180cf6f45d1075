const expo = require('eslint-config-expo/flat');
const globals = require('globals');

/** Layers, lowest first: a file imports from its own layer and from those before it. */
const layers = [
  ['platform', 'utils', 'theme', 'records'],
  ['services', 'storage'],
  ['state'],
  ['ui/components', 'ui/layouts', 'ui/gallery'],
  ['ui/pages', 'contexts'],
  ['App'],
];

const layerRules = layers.slice(0, -1).map((own, level) => {
  const above = layers.slice(level + 1).flat();
  return {
    files: own.map((folder) => `src/${folder}/**/*.{ts,tsx}`),
    ignores: ['**/*.test.ts', '**/*.test.tsx'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          patterns: [
            {
              group: above.flatMap((folder) => [`@/${folder}`, `@/${folder}/*`]),
              message: 'Nothing below imports from above.',
            },
            ...(own.includes('ui/pages')
              ? [
                  {
                    regex: '^@/ui/pages/[^/]+/(?!index$)',
                    message: 'A feature uses what another exports from its index, or its routes.',
                  },
                ]
              : []),
          ],
        },
      ],
    },
  };
});

module.exports = [
  { ignores: ['dist/', 'android/', 'ios/', '.expo/', '.cache/', 'src/utils/codes/data/'] },
  ...expo,
  {
    rules: {
      'import/no-duplicates': 'error',
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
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
  { files: ['**/*.{js,mjs}'], languageOptions: { globals: globals.node } },
  { files: ['**/*.test.{ts,tsx}'], languageOptions: { globals: globals.jest } },
  ...layerRules,
];
