import type { CommunityUser, EventBranding } from '@/records/community';

/** The event picture that a member has on a board: only the first board of an event counts. */
export function brandingOf(
  { eventBranding }: Pick<CommunityUser, 'eventBranding'> = {},
  board: string | undefined,
  kind: EventBranding['imageType'],
): string | undefined {
  const { boardType, imageType, image } = eventBranding ?? {};
  return board && boardType?.[0] === board && imageType === kind ? image?.fileUrl : undefined;
}

/** The member with the event picture in the place of the photo, where there is one. */
export function brandedOn<Person extends CommunityUser>(
  board: string | undefined,
  user: Person,
): Person {
  const fileUrl = brandingOf(user, board, 'profile');
  return fileUrl ? { ...user, primaryProfileImage: { fileUrl } } : user;
}
