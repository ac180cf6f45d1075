/*
 * Offers nobody to sign in as and adds nothing to the town.
 */
import type { Person } from '.';

export const people: Person[] = [];

export function fill() {}
