/** Whole won with thousands commas; the digits behind a decimal point stay as they are. */
export const numberWithCommas = (value: number | string) =>
  String(value).replace(/\.\d+|\d+/g, (run) =>
    run.startsWith('.') ? run : run.replace(/\B(?=(\d{3})+$)/g, ','),
  );

/** A number or its text, rounded up. */
export const roundedUp = (value: string | number | undefined) =>
  numberWithCommas(Math.ceil(Number.parseFloat(String(value ?? 0)) || 0));

/** 320,000원 */
export const won = (amount: number | undefined) => `${numberWithCommas(amount ?? 0)}원`;

type Numbers = readonly number[] | null | undefined;

export const Min = (numbers: Numbers) => (numbers?.length ? Math.min(...numbers) : 0);

export const Max = (numbers: Numbers) => (numbers?.length ? Math.max(...numbers) : 0);

export const Average = (numbers: Numbers) =>
  numbers?.length ? numbers.reduce((sum, number) => sum + number, 0) / numbers.length : 0;

/** The amount is in units of 10,000 won. */
export const budgetPriceToString = (amount: number | null | undefined) =>
  amount ? `${amount}만원 이하` : undefined;
