/*
 * Turns a notice into a way: a function that opens its place, and whether the list of notices
 * closes before. wayOf parses the values, tries their landing first and falls back on the landing
 * of the notice itself. Nothing is opened until the caller runs open, so NoticePage can go back in
 * between.
 */
import { rootNavigation } from '@/platform/navigation';
import type { CommunityType } from '@/records/community';
import type { NotificationPayload, UserNotice } from '@/records/notification';
import type { useSearchLesson } from '@/ui/hooks/useSearchLesson';
import { authenticationTab, introductionTab } from '@/utils/tabs';

type Search = ReturnType<typeof useSearchLesson>;

interface Way {
  open: () => void;
  /** The list goes before: the way leads back into the app, not on from the list. */
  leavesList?: boolean;
}

/** A notice carries its values as JSON. What can't be read counts as none. */
function valuesOf({ data }: UserNotice): NotificationPayload {
  try {
    const values: unknown = JSON.parse(data ?? '');
    // JSON null parses without an error and its typeof is 'object' too, hence the first test. Bare
    // numbers and texts count as no values either.
    return values && typeof values === 'object' ? values : {};
  } catch {
    return {};
  }
}

function wayByValues(values: NotificationPayload, search: Search): Way | undefined {
  // The defaults step in for undefined only: a my_lesson_request without requestId opens its page
  // with id 0, while a null would pass through.
  const { type, requestId = 0, detail, communityId = 0, themeId } = values;
  // A landing without a case ends in undefined, and that lets wayOf go on to the notice's own
  // landing.
  switch (values.landing) {
    case 'lesson_request':
      // A falsy type is handed on as undefined, so the search gets no type instead of an empty
      // one.
      return { leavesList: true, open: () => search.goSearchRequest(type || undefined) };
    case 'user_auth':
      return {
        open: () =>
          rootNavigation.navigate('AuthenticationPage', {
            initialTabIndex: authenticationTab.checks,
          }),
      };
    case 'my_lesson_tutor':
      return {
        open: () =>
          rootNavigation.navigate('MyLessonTutorDetailPage', {
            initialTabIndex: introductionTab.reviews,
            detail,
          }),
      };
    case 'my_lesson_request':
      return {
        open: () =>
          rootNavigation.navigate('LessonRequestDetailPage', { lessonRequest: { id: requestId } }),
      };
    case 'community_board':
      return {
        open: () =>
          rootNavigation.navigate('CommunityGalleryPageDetail', {
            id: communityId,
            communityType: type as CommunityType | undefined,
            themeId,
          }),
      };
  }
}

/**
 * Only the bare name is known here, so no ids or tabs are passed on.
 */
function wayByLanding(landing: string | undefined, search: Search): Way | undefined {
  switch (landing) {
    case 'manage_auth':
      return { open: () => rootNavigation.navigate('AuthenticationPage', {}) };
    case 'chat_room_list':
      return { leavesList: true, open: () => rootNavigation.navigate('ChatTab') };
    case 'tutor_list':
      return { leavesList: true, open: () => search.goSearchTutor() };
    case 'tutee_list':
      return { leavesList: true, open: () => search.goSearchRequest() };
    case 'my_lesson':
      return {
        leavesList: true,
        open: () => rootNavigation.navigate('MyLessonRequestListPage'),
      };
  }
}

/** Where a notice leads, if anywhere. Its values say it better than its own landing. */
export const wayOf = (notice: UserNotice, search: Search): Way | undefined =>
  wayByValues(valuesOf(notice), search) ?? wayByLanding(notice.landing, search);
