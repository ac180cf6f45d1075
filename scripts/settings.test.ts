import { readFileSync } from 'node:fs';

const namesIn = (file: string, pattern: RegExp) =>
  [...readFileSync(file, 'utf8').matchAll(pattern)].map((match) => match[1]);

test('.env.example lists every setting once', () => {
  const own = namesIn('app.config.ts', /^ {2}([A-Z][A-Z_]+),$/gm);
  const used = [...own, ...namesIn('src/settings.ts', /process\.env\.(\w+)/g)];
  expect(own).toContain('UPDATES_CERTIFICATE');
  expect(namesIn('.env.example', /^(\w+)=/gm).sort()).toEqual([...new Set(used)].sort());
});
