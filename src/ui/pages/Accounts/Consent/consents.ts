/*
 * Lists the consents of the signup in the order shown, and holds the rules on which ticks are
 * enough.
 */
import { settings } from '@/settings';

const { terms } = settings;

interface Consent {
  key: string;
  /** The document's name, also on the page that shows it. */
  name: string;
  isRequired: boolean;
  /**
   * Left out where there is no document to read, and the row then gets no link.
   */
  uri?: string;
}

/**
 * Keeps the keys as literals, from which ConsentKey is derived, while still checking each entry
 * against Consent.
 */
export const consents = [
  { key: 'age', name: '만 14세 이상입니다', isRequired: true },
  { key: 'service', name: '이용약관', isRequired: true, uri: terms.service },
  {
    key: 'personalData',
    name: '개인정보 수집 및 이용동의',
    isRequired: true,
    uri: terms.personalData,
  },
  { key: 'rules', name: '벨모과외 표준규정', isRequired: true, uri: terms.standardRules },
  { key: 'marketing', name: '마케팅 정보 수신동의', isRequired: false, uri: terms.marketing },
] as const satisfies Consent[];

export type ConsentKey = (typeof consents)[number]['key'];
export type Ticks = Partial<Record<ConsentKey, boolean>>;

/**
 * With everything but marketing ticked this is truthy, while hasAll is not.
 */
export const hasRequired = (ticks: Ticks) =>
  consents.every(({ key, isRequired }) => !isRequired || ticks[key]);

export const hasAll = (ticks: Ticks) => consents.every(({ key }) => ticks[key]);

/** Ticks everything, or clears it when nothing is missing. */
export const toggleAll = (ticks: Ticks): Ticks => {
  // In that same state the value is true, so marketing gets ticked too; the next call clears all
  // five.
  const value = !hasAll(ticks);
  return Object.fromEntries(consents.map(({ key }) => [key, value]));
};
