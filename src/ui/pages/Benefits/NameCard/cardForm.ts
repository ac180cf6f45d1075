import type { NameCardApplyItem } from '@/records/membership';
import { isValidEmail } from '@/utils/inputRules';

/** The design on which the name stands in Latin letters, too. */
const LANDSCAPE = 1;

const isEnglish = (text: string) => /^[A-Za-z\s]+$/.test(text);
const isEmail = (text = '') => text !== '' && isValidEmail(text);

/** Groups the digits while they are typed. Twelve belong to a number that leads to another one. */
export function formatPhoneNumber(text: string): string {
  const digits = text.replace(/\D/g, '');
  const first = digits.length < 12 ? 3 : 4;
  const cuts = [0, first, first + 4, first + 8];
  return [0, 1, 2]
    .map((group) => digits.slice(cuts[group], cuts[group + 1]))
    .filter(Boolean)
    .join('-');
}

export function isValid(item: NameCardApplyItem): boolean {
  const { namecardId, nameKorea, nameEnglish, nickname, phoneNumber, email, address } = item;
  return (
    !!nameKorea &&
    (namecardId !== LANDSCAPE || isEnglish(nameEnglish ?? '')) &&
    !!nickname &&
    !!phoneNumber &&
    isEmail(email) &&
    !!address
  );
}

/** Which fields are marked: what is wrong at once, what is missing once the form was refused. */
export function errorsOf(item: NameCardApplyItem, wasRefused: boolean) {
  const { nameKorea, nameEnglish, phoneNumber, email, address } = item;
  return {
    nameKorea: wasRefused && !nameKorea,
    nameEnglish: nameEnglish ? !isEnglish(nameEnglish) : wasRefused,
    phoneNumber: wasRefused && !phoneNumber,
    email: email ? !isEmail(email) : wasRefused,
    address: wasRefused && !address,
  };
}
