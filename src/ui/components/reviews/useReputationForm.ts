/*
 * Gives a page the handler that opens the reputation form, or undefined when there is nothing to
 * write. The two availability flags decide between a choice of type and a direct opening.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { Member } from '@/records/member';
import type { ReputationType } from '@/records/review';
import type { UserRole } from '@/records/user';
import type { AvailableReviewForm } from '@/services/LessonReputationApiService';

import { useReputationTypeBottomSheet } from '../sheets/profileSheets';

/**
 * Opens the form of a note about the member, after a choice where both kinds are open. Missing
 * where neither is.
 */
export function useReputationForm(
  targetUser: Member | undefined,
  { consulting_and_demo, class_and_finish }: AvailableReviewForm,
  fallbackRole: UserRole,
) {
  const navigation = useAppNavigation();
  const open = (type: ReputationType) => {
    if (!targetUser) return;
    // The fallback role steps in when the member's record has none.
    const targetUserRole = targetUser.userRole ?? fallbackRole;
    navigation.navigate('LessonReputationFormPage', { targetUser, targetUserRole, type });
  };
  // Called before the branches because hooks must run in the same order on each render, even when
  // no choice is needed.
  const chooseType = useReputationTypeBottomSheet({ onItemSelected: open });
  if (consulting_and_demo && class_and_finish) return () => chooseType();
  if (class_and_finish) return () => open('class_and_finish');
  return consulting_and_demo ? () => open('consulting_and_demo') : undefined;
}
