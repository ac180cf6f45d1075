/**
 * A property of a stored record. `?` may be left out and then reads back as undefined; a list left
 * out reads back as an empty list. `listOf` holds whole records of another type.
 */
export type Property =
  | 'text'
  | 'integer'
  | 'boolean'
  | 'text?'
  | 'integer?'
  | 'boolean?'
  | 'text[]'
  | 'integer[]'
  | { listOf: RecordType };

export type Properties = Readonly<Record<string, Property>>;

export interface RecordType<P extends Properties = Properties> {
  name: string;
  /** A file holds at most one record of this type for each value of this property. */
  key?: string;
  properties: P;
}

interface Values {
  text: string;
  integer: number;
  boolean: boolean;
  'text?': string | undefined;
  'integer?': number | undefined;
  'boolean?': boolean | undefined;
  'text[]': string[];
  'integer[]': number[];
}

type ValueOf<P> = P extends keyof Values
  ? Values[P]
  : P extends { listOf: RecordType<infer Q> }
    ? RecordOf<RecordType<Q>>[]
    : never;

/** A record as it is read. */
export type RecordOf<T extends RecordType> =
  T extends RecordType<infer P> ? { [K in keyof P]: ValueOf<P[K]> } : never;

type RequiredKey<P extends Properties> = {
  [K in keyof P]: P[K] extends 'text' | 'integer' | 'boolean' ? K : never;
}[keyof P];

type InputValue<P> = P extends { listOf: RecordType<infer Q> }
  ? readonly InputOf<RecordType<Q>>[]
  : ValueOf<P>;

/** A value that a record is made from; fields that the type does not have are dropped. */
export type InputOf<T extends RecordType> =
  T extends RecordType<infer P>
    ? { [K in RequiredKey<P>]: ValueOf<P[K]> } & {
        [K in Exclude<keyof P, RequiredKey<P>>]?: InputValue<P[K]> | null;
      }
    : never;

export type Key = string | number;

export interface RecordReader {
  /** Every record of the type, in the order in which they were created. */
  all<T extends RecordType>(type: T): Promise<RecordOf<T>[]>;
  find<T extends RecordType>(type: T, key: Key): Promise<RecordOf<T> | undefined>;
}

export interface RecordWriter extends RecordReader {
  /** Fails when a record of the same key exists. */
  create<T extends RecordType>(type: T, value: InputOf<T>): Promise<void>;
  /** Replaces the record of the same key, which keeps its place, or creates it. */
  put<T extends RecordType>(type: T, value: InputOf<T>): Promise<void>;
  /** Deletes the record of that key, or every record of the type. */
  delete(type: RecordType, key?: Key): Promise<void>;
}

/** Operations on one file run one after the other, in the order in which they were started. */
export interface DatabaseFile extends RecordReader {
  /**
   * Keeps all changes of `work`, or none when it fails. Other operations on the file wait, so
   * `work` must use the records that it is given, never the file.
   */
  write<T>(work: (records: RecordWriter) => Promise<T>): Promise<T>;
}

export interface FileSchema {
  name: string;
  /** Raise it with every change of a record type. */
  version: number;
  types: readonly RecordType[];
  /** Changes a record of another version before it is fitted to its type. */
  upgrade?: (
    type: string,
    record: Record<string, unknown>,
    storedVersion: number,
  ) => Record<string, unknown>;
}

/** Small named files of typed records on this device. Opening is cheap; nothing needs closing. */
export interface DeviceDatabase {
  /** A file whose records cannot be read, or do not fit their types, starts again empty. */
  open(schema: FileSchema): Promise<DatabaseFile>;
  delete(name: string): Promise<void>;
}

export function recordType<const P extends Properties>(
  name: string,
  properties: P,
  key?: keyof P & string,
): RecordType<P> {
  return { name, key, properties };
}
