const PAGE_SIZE = 20;

/** Pages count from 1; the one behind the last is empty, which tells the app to stop. */
export const pageOf = <T>(rows: T[], page: number, size = PAGE_SIZE) =>
  rows.slice((page - 1) * size, page * size);
