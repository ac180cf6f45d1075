const { createHash } = require('node:crypto');
const { readdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const { joinChunks } = require('./scripts/lib/joinChunks');

const config = getDefaultConfig(__dirname);

config.resolver.assetExts.push('woff2');
// A Korean letter takes three bytes as it stands, and six as a code.
config.transformer.minifierConfig.output.ascii_only = false;
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Settings are written into the scripts, so a cached script belongs to the settings it was built with.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
const version = createHash('sha256').update(JSON.stringify(settings.sort()));

// A picture's address is made of all its sizes, but cached by the plain one: a new @2x or @3x alone
// would leave the app with an address where there is nothing.
const pictures = join(__dirname, 'src/assets');
for (const name of readdirSync(pictures, { recursive: true }).sort()) {
  if (/@\dx\./.test(name)) version.update(name).update(readFileSync(join(pictures, name)));
}
// Pages hold the names of their pictures' files.
for (const file of ['src/theme/assets/pictures.ts', 'scripts/lib/picturesInPlace.js'])
  version.update(readFileSync(join(__dirname, file)));
config.cacheVersion = version.digest('hex');

// The benchmarks build apps of their own from the same stack.
const benchApp = process.env.BENCH_APP;
if (benchApp) {
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(
      context,
      name === './index.ts' ? `./bench/apps/${benchApp}` : name,
      platform,
    );
}

const { customSerializer } = config.serializer;
config.serializer.customSerializer = async (...args) => {
  const result = await customSerializer(...args);
  if (!result.artifacts) return result;
  return { ...result, artifacts: joinChunks(result.artifacts) };
};

module.exports = config;
