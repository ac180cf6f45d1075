import type { Id } from '@/utils/ids';

/** Records by id, in the order in which they were added. Ids are compared as text. */
export class Table<T extends { id: Id }> {
  private readonly rows = new Map<string, T>();

  add(row: T): T {
    this.rows.set(String(row.id), row);
    return row;
  }

  get(id: Id | undefined | null): T | undefined {
    return id == null ? undefined : this.rows.get(String(id));
  }

  remove(id: Id) {
    return this.rows.delete(String(id));
  }

  all(): T[] {
    return [...this.rows.values()];
  }

  filter(keep: (row: T) => boolean): T[] {
    return this.all().filter(keep);
  }

  find(wanted: (row: T) => boolean): T | undefined {
    for (const row of this.rows.values()) if (wanted(row)) return row;
    return undefined;
  }

  get size() {
    return this.rows.size;
  }
}
