/*
 * Compares the environment variables that the code reads with those in .env.example, and checks
 * which settings are reported missing for local and for real servers.
 */
import { readFileSync } from 'node:fs';

import { missingSettings } from '../src/missingSettings';
import { settings } from '../src/settings';

/**
 * Gives the first group of each match; `matchAll` needs the g flag on the pattern.
 */
const namesIn = (file: string, pattern: RegExp) =>
  [...readFileSync(file, 'utf8').matchAll(pattern)].map((match) => match[1]);

test('.env.example lists every setting once', () => {
  const used = ['app.config.ts', 'src/settings.ts'].flatMap((file) =>
    namesIn(file, /process\.env\.(\w+)/g),
  );
  // Shows that the pattern finds names at all, as two empty lists would be equal.
  expect(used).toContain('UPDATES_CERTIFICATE');
  // The left side keeps its duplicates, so a name listed twice fails.
  expect(namesIn('.env.example', /^(\w+)=/gm).sort()).toEqual([...new Set(used)].sort());
});

test('a build for a real server asks for all others, one for the local servers for nothing', () => {
  expect(missingSettings(settings)).toEqual([]);
  const servers = { ...settings.servers, UserServer: 'https://user.example' };
  const missing = missingSettings({ ...settings, servers });
  expect(missing).toEqual(
    expect.arrayContaining([
      'servers.PayServer',
      'lessonPayments.sdk',
      'identityCheck.page',
      'identityCheck.apps.0',
      'contentPartnership',
      'smsSender',
      'mapKey',
    ]),
  );
  expect(missing).not.toContain('servers.UserServer');
});
