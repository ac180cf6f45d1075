import type { StoredValue } from './storage';
import type { Property, RecordType } from './types';

const empty = { text: '', integer: 0, boolean: false };
const accepts = {
  text: (value: unknown) => typeof value === 'string',
  integer: (value: unknown) => Number.isSafeInteger(value),
  boolean: (value: unknown) => typeof value === 'boolean',
};

function fitProperty(property: Property, value: unknown, upgrading: boolean): unknown {
  if (typeof property === 'object') {
    return fitList(value, (item) => fit(property.listOf, item as StoredValue, upgrading));
  }
  const kind = property.replace(/\W+$/, '') as keyof typeof empty;
  const one = (item: unknown) => {
    if (!accepts[kind](item)) throw new TypeError(`is no ${kind}`);
    return item;
  };
  if (property.endsWith('[]')) return fitList(value, one);
  if (value != null) return one(value);
  if (property.endsWith('?')) return undefined;
  if (upgrading) return empty[kind];
  throw new TypeError('is missing');
}

function fitList(value: unknown, fitItem: (item: unknown) => unknown): unknown[] {
  if (value == null) return [];
  if (!Array.isArray(value)) throw new TypeError('is no list');
  return value.map(fitItem);
}

/**
 * The properties of the type, taken from the value; fails when one is missing or of another kind.
 * A record of another version gets an empty value for a property that it does not know, or knows as
 * another kind. Only its name must fit.
 */
export function fit(type: RecordType, value: StoredValue, upgrading = false): StoredValue {
  const fitted: StoredValue = {};
  for (const [name, property] of Object.entries(type.properties)) {
    let one: unknown;
    try {
      one = fitProperty(property, value[name], upgrading);
    } catch (error) {
      if (!upgrading || name === 'id' || name === type.key)
        throw new TypeError(`${type.name}.${name} ${(error as Error).message}`);
      one = fitProperty(property, undefined, upgrading);
    }
    if (one !== undefined) fitted[name] = one;
  }
  return fitted;
}
