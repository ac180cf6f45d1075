/** Tests load at once what the app loads on first use: Jest has no loader for `import()`. */
const importAsRequire = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      if (!path.get('callee').isImport()) return;
      const load = template.expression('Promise.resolve().then(() => require(SOURCE))');
      path.replaceWith(load({ SOURCE: path.node.arguments[0] }));
    },
  },
});

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    env: {
      test: { plugins: [importAsRequire] },
      production: { plugins: ['./scripts/lib/picturesInPlace'] },
    },
  };
};
