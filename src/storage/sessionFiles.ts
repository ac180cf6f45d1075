import { type FileSchema, recordType } from '@/platform/database';

/*
 * What a session needs to begin and to end. All other files are described in `schemas.ts`, which
 * comes with the pages that use them.
 */

export const UserSchema = recordType('User', {
  id: 'text',
  nickname: 'text',
  userRole: 'text',
  primaryProfileImageUrl: 'text?',
  /** The push token that the server has taken for this device. */
  fcmToken: 'text?',
});

export const userFile: FileSchema = { name: 'user', version: 0, types: [UserSchema] };

/** A logout deletes these as a whole. */
export const filterFileNames = {
  tutors: 'search_lesson_tutor_filter_data',
  requests: 'search_request_filter_data',
};
