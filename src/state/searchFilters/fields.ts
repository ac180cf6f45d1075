import type { InputOf, RecordOf, RecordType } from '@/platform/database';
import type { CodeTables } from '@/records/codes';

interface Asked<Value, Filter> {
  /** What the server is asked. */
  ask: (value: Value, filter: Filter) => object;
}

interface Kept<Value, Type extends RecordType, Codes = CodeTables> {
  /** What this device has again after a restart, in the properties of its record. */
  keep: {
    write: (value: Value) => Partial<InputOf<Type>>;
    read: (record: RecordOf<Type>, codes: Codes) => Value;
  };
}

/** A row for each member of a filter: one that is forgotten is an error. */
export type Fields<Filter, Type extends RecordType, Codes = CodeTables> = {
  [Name in keyof Filter]-?: Asked<Filter[Name], Filter> & Kept<Filter[Name], Type, Codes>;
};

type AskedFields<Filter> = { [Name in keyof Filter]-?: Asked<Filter[Name], Filter> };

type KeptFields<Filter, Type extends RecordType, Codes> = {
  [Name in keyof Filter]-?: Kept<Filter[Name], Type, Codes>;
};

/** A filter as a record of this device, and back. */
export interface FilterCopy<Filter, Type extends RecordType, Codes = CodeTables> {
  write: (filter: Filter) => Partial<InputOf<Type>>;
  read: (record: RecordOf<Type>, codes: Codes) => Filter;
}

const namesOf = <Fields extends object>(fields: Fields) =>
  Object.keys(fields) as (keyof Fields & string)[];

/** A member without a value, or an empty list, narrows nothing. */
export const queryBy =
  <Filter>(fields: AskedFields<Filter>) =>
  (filter: Filter): object =>
    Object.assign({}, ...namesOf(fields).map((name) => fields[name].ask(filter[name], filter)));

export const copyBy = <Filter, Type extends RecordType, Codes = CodeTables>(
  fields: KeptFields<Filter, Type, Codes>,
): FilterCopy<Filter, Type, Codes> => ({
  write: (filter) =>
    Object.assign({}, ...namesOf(fields).map((name) => fields[name].keep.write(filter[name]))),
  // Searches ask whether a filter has a member: those that hold nothing stay away.
  read: (record, codes) =>
    Object.fromEntries(
      namesOf(fields)
        .map((name) => [name, fields[name].keep.read(record, codes)] as const)
        .filter(([, value]) => value !== undefined && value !== ''),
    ) as Filter,
});
