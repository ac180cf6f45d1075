/** Which calls to action the home tab shows, in this order. */
export const CTATutorNames = [
  'user_auth_not_completed',
  'user_auth_completed',
  'user_auth_academic_rejected',
  'chat_not_answer_in_a_day',
  'lesson_matching_tutee_first',
  'lesson_progress_first_not_answer',
  'lesson_matching_parent_to_normal_from_demo',
  'escrow_class_decided',
  'escrow_payment_completed',
  'escrow_class_rejected',
  'escrow_need_payment_request',
  'lesson_tutor_auth_business_license',
] as const;

/**
 * Shares no name with the list above. `as const` keeps the entries as literal types in a readonly
 * tuple, so a union of the names can be derived from it and sorting it in place does not compile.
 */
export const CTATuteeParentNames = [
  'lesson_request_not_registered',
  'user_auth_self_not_completed',
  'lesson_matching_tutor_first',
  'lesson_matching_tutor_to_normal_from_demo',
  'escrow_request_not_registered',
  'lesson_class_tutor_payment_requested',
  'lesson_class_session_report_not_confirmed',
] as const;
