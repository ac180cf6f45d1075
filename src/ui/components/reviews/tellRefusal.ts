/*
 * Shows a refusal, in red if the review is withheld.
 */
import type { ReviewRefusal } from '@/rules/review';
import { Utility } from '@/utils/Utility';

export const tellRefusal = ({ message, isWithheld }: ReviewRefusal) =>
  (isWithheld ? Utility.RedToast : Utility.NormalToast)(message);
