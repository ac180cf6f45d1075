/*
 * Lists the checks as named steps for a runner. Most are plain commands; the unit tests have a
 * function of their own, which reads Jest's JSON report to add the numbers of passed and failed
 * tests to the exit code and output.
 */
import { readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { run } from './process.mjs';
import { command } from './steps.mjs';

async function unitTests() {
  // The process id keeps runs at the same time from sharing a report.
  const report = join(tmpdir(), `jest-${process.pid}.json`);
  const { code, output } = await run('jest', ['--json', `--outputFile=${report}`, '--silent']);
  try {
    const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(report, 'utf8'));
    return { code, output, passed: numPassedTests, failed: numFailedTests };
  } catch {
    // Without a readable report the step fails, even if Jest ended with 0.
    return { code: code || 1, output };
  } finally {
    rmSync(report, { force: true });
  }
}

/** What has not changed since the last run is not looked at again. */
const cachedIn = (tool) => ['--cache', '--cache-location', `node_modules/.cache/${tool}.json`];

/** The fast part, for every change. */
export const checks = [
  { name: 'lint', run: command('eslint', '.', '--max-warnings', '0', ...cachedIn('eslint')) },
  {
    name: 'format',
    run: command('prettier', '--check', '--log-level', 'warn', '.', ...cachedIn('prettier')),
  },
  { name: 'types: web', run: command('tsc', '--noEmit') },
  { name: 'types: Android', run: command('tsc', '--noEmit', '-p', 'tsconfig.android.json') },
  { name: 'types: iOS', run: command('tsc', '--noEmit', '-p', 'tsconfig.ios.json') },
  { name: 'unit tests', run: unitTests },
];
