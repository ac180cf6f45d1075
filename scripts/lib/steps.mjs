import { run } from './process.mjs';

/**
 * Runs steps side by side and prints each one's end. A step is {name, needs, after, run}: it starts
 * once those it `needs` have passed and those it comes `after` have ended. Its run answers
 * {code, output, passed, failed}.
 */
export async function runSteps(steps) {
  const results = new Map();
  const started = new Map();
  const go = (step) => {
    if (!started.has(step.name)) started.set(step.name, execute(step));
    return started.get(step.name);
  };
  async function execute(step) {
    const ends = (names = []) =>
      Promise.all(names.map((name) => go(steps.find((other) => other.name === name))));
    const [needed] = await Promise.all([ends(step.needs), ends(step.after)]);
    const begin = Date.now();
    const result = needed.every((need) => need.code === 0)
      ? await step.run()
      : { code: 1, output: `needs ${step.needs.join(', ')}` };
    results.set(step.name, result);
    const seconds = Math.round((Date.now() - begin) / 1000);
    console.log(`${result.code === 0 ? '✓' : '✗'} ${step.name} (${seconds} s)`);
    if (result.code !== 0) console.log(result.output);
    return result;
  }
  await Promise.all(steps.map(go));
  return summary([...results.values()]);
}

function summary(results) {
  // A step that runs no tests of its own counts as one; a runner that broke off counts as failed.
  const count = results.reduce(
    (sum, { code, passed, failed }) => ({
      passed: sum.passed + (passed ?? (code === 0 ? 1 : 0)),
      failed: sum.failed + (failed || (code === 0 ? 0 : 1)),
    }),
    { passed: 0, failed: 0 },
  );
  console.log(`${count.passed} passed, ${count.failed} failed`);
  return count.failed === 0 ? 0 : 1;
}

export const command =
  (program, ...args) =>
  () =>
    run(program, args);
