import type { InputOf, RecordOf, RecordType } from '@/platform/database';
import type { CodeTables } from '@/records/codes';

/** What the server is asked, by the members of a filter: one that is forgotten is an error. */
export type AskedFields<Filter> = {
  [Name in keyof Filter]-?: { ask: (value: Filter[Name], filter: Filter) => object };
};

/** What this device keeps, by the members of a filter: one that is forgotten is an error. */
export type KeptFields<Filter, Type extends RecordType, Codes = CodeTables> = {
  [Name in keyof Filter]-?: {
    keep: {
      write: (value: Filter[Name]) => Partial<InputOf<Type>>;
      read: (record: RecordOf<Type>, codes: Codes) => Filter[Name];
    };
  };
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
