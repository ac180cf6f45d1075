export const PHONE_NUMBER_LENGTH = 11;

/** A number that was copied from an address book may begin with the country's. */
export const digitsOf = (text: string) => text.replace(/^\s*\+82\D*0?/, '0').replace(/\D/g, '');

/**
 * Groups the digits while they are typed. A text that is too long stays whole, so that it shows.
 */
export function groupPhoneNumber(digits: string): string {
  if (digits.length > PHONE_NUMBER_LENGTH) return digits;
  return [digits.slice(0, 3), digits.slice(3, 7), digits.slice(7)].filter(Boolean).join('-');
}
