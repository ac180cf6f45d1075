/*
 * Lists the scenarios by name, using each module whole as an object with its `people` and `fill`,
 * and narrows a plain string to one of those names.
 */
import type { Town } from '../town';
import * as defaultTown from './default';
import * as empty from './empty';
import * as large from './large';
import * as safepayment from './safepayment';

/** Someone that a person trying the app can sign in as. */
export interface Person {
  role: '선생님' | '학생' | '학부모';
  name: string;
  phoneNumber: string;
  note?: string;
}

export interface Scenario {
  people: Person[];
  fill(town: Town): void;
}

/**
 * `satisfies` checks each module but keeps the exact keys, which ScenarioName is made from.
 */
export const scenarios = { default: defaultTown, empty, large, safepayment } satisfies Record<
  string,
  Scenario
>;
export type ScenarioName = keyof typeof scenarios;

/**
 * Looks at own keys, so an inherited name such as 'toString' is refused.
 */
export const isScenario = (name: string): name is ScenarioName => Object.hasOwn(scenarios, name);
