/*
 * Shows the records of one file as they will be once the pending changes are stored. Reads merge
 * the stored rows with `added` and leave out the ids in `removed`; `create`, `put` and `delete`
 * alter only these two, and `changes` hands them over for a commit.
 */
import { fit } from './fit';
import type { Changes, Row, RowStorage, StoredValue } from './storage';
import type { FileSchema, InputOf, Key, RecordOf, RecordType, RecordWriter } from './types';

/**
 * New rows have no id yet and come after the stored ones; the stable sort keeps them in the order
 * of adding.
 */
const place = (row: Row) => row.id ?? Number.MAX_SAFE_INTEGER;

export function toRow(type: RecordType, value: StoredValue): Row {
  // Keys are compared as text: 7 is kept as "7", and `find` and `delete` convert theirs likewise.
  return { type: type.name, key: type.key && String(value[type.key] ?? ''), value };
}

/** The records of a file with changes that are not stored yet. */
export class FileRecords implements RecordWriter {
  private readonly removed = new Set<number>();
  private added: Row[] = [];

  constructor(
    private readonly storage: RowStorage,
    private readonly schema: FileSchema,
  ) {}

  get changes(): Changes {
    return { removed: [...this.removed], added: this.added };
  }

  async all<T extends RecordType>(type: T): Promise<RecordOf<T>[]> {
    return (await this.rows(type)).map((row) => row.value as RecordOf<T>);
  }

  async find<T extends RecordType>(type: T, key: Key): Promise<RecordOf<T> | undefined> {
    const [row] = await this.rows(type, String(key));
    return row?.value as RecordOf<T> | undefined;
  }

  async create<T extends RecordType>(type: T, value: InputOf<T>): Promise<void> {
    const row = toRow(type, fit(type, value));
    if (row.key !== undefined && (await this.rows(type, row.key)).length > 0) {
      throw new Error(`${type.name} "${row.key}" exists`);
    }
    this.added.push(row);
  }

  async put<T extends RecordType>(type: T, value: InputOf<T>): Promise<void> {
    const row = toRow(type, fit(type, value));
    const [old] = row.key === undefined ? [] : await this.rows(type, row.key);
    // Replacing the row with id 5 leaves 5 in `removed` and a new row with id 5 in `added`, so a
    // commit must delete before it adds.
    if (old) this.remove(old);
    this.added.push({ ...row, id: old?.id });
  }

  async delete(type: RecordType, key?: Key): Promise<void> {
    const rows = await this.rows(type, key === undefined ? undefined : String(key));
    rows.forEach((row) => this.remove(row));
  }

  private async rows(type: RecordType, key?: string): Promise<Row[]> {
    // Compared by identity: a type of the same name in another object is refused.
    if (!this.schema.types.includes(type)) {
      throw new Error(`"${this.schema.name}" holds no ${type.name}`);
    }
    const stored = await this.storage.rows(this.schema.name, type.name, key);
    return [
      ...stored.filter((row) => !this.removed.has(row.id!)),
      ...this.added.filter((row) => row.type === type.name && (key ?? row.key) === row.key),
    ].sort((a, b) => place(a) - place(b));
  }

  private remove(row: Row): void {
    this.added = this.added.filter((other) => other !== row);
    if (row.id !== undefined) this.removed.add(row.id);
  }
}
