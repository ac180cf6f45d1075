/*
 * Runs the listed checks and exits with their resulting code.
 */
import { checks } from './lib/checks.mjs';
import { runSteps } from './lib/steps.mjs';

process.exit(await runSteps(checks));
