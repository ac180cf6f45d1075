/**
 * For a list's `overrideProps`, where rows are light: all rows in view are drawn at once. The list
 * would begin with two and measure after every two more.
 */
export const rowsAtOnce = { initialDrawBatchSize: 16 };
