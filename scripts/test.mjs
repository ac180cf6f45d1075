// Everything that must pass before a change lands.
import { readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { bundle, buildWeb } from './lib/bundle.mjs';
import { checks } from './lib/checks.mjs';
import { findChromium } from './lib/chromium.mjs';
import { flows } from './lib/flows.mjs';
import { nativeProjects } from './lib/nativeProjects.mjs';
import { runSteps } from './lib/steps.mjs';

// Where it is missing, it installs before the steps need the machine.
findChromium();

async function browserFlows() {
  const report = join(tmpdir(), `flows-${process.pid}.json`);
  const { code, output } = await flows(['--reporter=list,json'], {
    env: { PLAYWRIGHT_JSON_OUTPUT_NAME: report },
  });
  try {
    const { expected, unexpected, flaky } = JSON.parse(readFileSync(report, 'utf8')).stats;
    return { code, output, passed: expected, failed: unexpected + flaky };
  } catch {
    return { code: code || 1, output };
  } finally {
    rmSync(report, { force: true });
  }
}

process.exit(
  await runSteps([
    { name: 'web bundle', run: buildWeb },
    ...checks,
    // The longest unit tests and the flows have time limits: together they would keep neither.
    { name: 'browser flows', needs: ['web bundle'], after: ['unit tests'], run: browserFlows },
    { name: 'Android bundle', after: ['web bundle'], run: () => bundle('android') },
    { name: 'iOS bundle', after: ['Android bundle'], run: () => bundle('ios') },
    { name: 'native projects', after: ['lint'], run: nativeProjects },
  ]),
);
