/*
 * Joins the login state, the loaded board profile and the rules of the board, and hands the result
 * to CommunityGalleryProfile, which does the drawing.
 */
import type { CommunityType } from '@/records/community';
import { useLoginUser } from '@/state/session/useLoginUser';

import { boardOf } from '../shared/boards';
import { CommunityGalleryProfile } from './CommunityGalleryProfile';
import { useGetCommunityGalleryProfileData } from './useGetCommunityGalleryProfileData';

/** The head of a board. */
export function BoardProfile({ type }: { type: CommunityType }) {
  // Only a parent can lose the grade, and only on a board whose ranksParents.inHead is falsy.
  const { isParent } = useLoginUser({ required: false });
  // A load that has failed no longer counts as loading, so the room kept for notices is given up.
  const { data, missing } = useGetCommunityGalleryProfileData({ type });
  return (
    <CommunityGalleryProfile
      communityUser={data?.user}
      communityNotices={data?.notices}
      isLoading={missing && !missing.hasFailed}
      gradeHidden={isParent && !boardOf(type).ranksParents.inHead}
      galleryType={type}
    />
  );
}
