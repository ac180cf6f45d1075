/*
 * Starts Playwright with the Chromium that was found, or returns code 1 and a message without one.
 * Building the web version first is the caller's task.
 */
import { CHROMIUM_MISSING, findChromium } from './chromium.mjs';
import { localEnv } from './env.mjs';
import { run } from './process.mjs';

/** Runs the browser flows on the production web build. */
export async function flows(args, { env, ...options } = {}) {
  const chromium = findChromium();
  if (!chromium) return { code: 1, output: CHROMIUM_MISSING };
  return run('playwright', ['test', ...args], {
    ...options,
    env: { ...process.env, ...localEnv(), ...env, CHROMIUM: chromium },
  });
}
