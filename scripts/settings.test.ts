import { readFileSync } from 'node:fs';

const namesIn = (file: string, pattern: RegExp) =>
  [...readFileSync(file, 'utf8').matchAll(pattern)].map((match) => match[1]);

test('.env.example lists every setting once', () => {
  const used = ['app.config.ts', 'src/settings.ts'].flatMap((file) =>
    namesIn(file, /process\.env\.(\w+)/g),
  );
  expect(used).toContain('UPDATES_CERTIFICATE');
  expect(namesIn('.env.example', /^(\w+)=/gm).sort()).toEqual([...new Set(used)].sort());
});
