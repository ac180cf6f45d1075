import { bankPictures } from './bankPictures';
import { lazy } from './lazy';

export type BankLogo = keyof typeof bankPictures;

/** The banks' pictures by file name; several banks share one. */
export const bankLogos = lazy(bankPictures);
