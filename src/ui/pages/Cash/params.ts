export interface MyCashParams {
  /** Cash that has just been credited. */
  addedCash?: number;
  /** Loads the balance again. */
  needRefetch?: boolean;
}
