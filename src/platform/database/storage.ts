export type StoredValue = Record<string, unknown>;

export interface Row {
  /** Given by the storage; rows are listed by it. */
  id?: number;
  type: string;
  key?: string;
  value: StoredValue;
}

export interface FileHeader {
  version: number;
  /** The record types as text: another text means other types. */
  types: string;
}

export interface Changes {
  header?: FileHeader;
  /** Deletes everything that the file held. */
  clear?: boolean;
  removed?: number[];
  added?: Row[];
}

/** What the database needs of the place where it keeps its rows. */
export interface RowStorage {
  header(file: string): Promise<FileHeader | undefined>;
  rows(file: string, type?: string, key?: string): Promise<Row[]>;
  /** All changes or none. */
  commit(file: string, changes: Changes): Promise<void>;
  /** Runs `work` while nobody else, in this or another window, does the same for this file. */
  exclusive<T>(file: string, work: () => Promise<T>): Promise<T>;
}
