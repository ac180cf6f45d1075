export const median = (values: number[]) =>
  values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

export const milliseconds = (value: number) => `${Math.round(value)} ms`;

/** A line for each row: its name, then its values below their columns. */
export function printTable(columns: readonly string[], rows: readonly (readonly string[])[]) {
  for (const [name, ...values] of [['', ...columns], ...rows]) {
    console.log(name.padEnd(26) + values.map((value) => value.padStart(12)).join(''));
  }
}
