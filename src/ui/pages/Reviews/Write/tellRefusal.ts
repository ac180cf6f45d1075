/*
 * Shows a refusal's message, in a red toast for withheld reviews.
 */
import type { ReviewRefusal } from '@/rules/review';
import { Utility } from '@/utils/Utility';

export const tellRefusal = ({ reason, message }: ReviewRefusal) =>
  (reason === 'withheld' ? Utility.RedToast : Utility.NormalToast)(message);
