/*
 * Lists the pages of the community under their route names, each with its kind, the module that
 * draws it and its options. The modules stand behind `import()`, so a page is loaded when its
 * function is called and not together with this list. The type given to `screen` says which params
 * a page takes, and the functions in `openers.ts` navigate to some of these names.
 */
import { screen } from '@/platform/navigation';

import type * as Params from './params';

/** A post that a notice was about opens once. */
const news = ['communityId'] as const;

/**
 * Renaming a key breaks whoever navigates to it. Where the params may be undefined, a page can be
 * opened without any, as the boards are; a post needs its `id`. `getId` makes that a text, since a
 * link brings "7" where the app may pass 7, and both have to mean the same page. The salons name
 * two params as news, because a post there can come with the salon it belongs to.
 */
export const communityRoutes = {
  CommunityGalleryTutorPage: screen<Params.TutorBoardParams | undefined>(
    'standard',
    () => import('./Boards/CommunityGalleryTutorPage'),
    { title: '선생님 광장', news },
  ),
  CommunityGalleryMentoringPage: screen<Params.BoardParams | undefined>(
    'standard',
    () => import('./Boards/CommunityGalleryMentoringPage'),
    { title: '멘토링', news },
  ),
  CommunityGalleryTutorParentPage: screen<Params.BoardParams | undefined>(
    'standard',
    () => import('./Boards/CommunityGalleryTutorParentPage'),
    { news },
  ),
  CommunityGalleryTuteePage: screen<Params.BoardParams | undefined>(
    'standard',
    () => import('./Boards/CommunityGalleryTuteePage'),
    { title: '학생 광장', news },
  ),
  CommunitySalonPage: screen<Params.SalonsParams | undefined>(
    'standard',
    () => import('./Salons/CommunitySalonPage'),
    { title: '지역별 엄마살롱', news: ['themeId', 'communityId'] },
  ),
  CommunitySalonLounge: screen<Params.SalonParams>(
    'standard',
    () => import('./Salons/CommunitySalonLounge'),
    { news },
  ),
  CommunityGalleryPageDetail: screen<Params.PostParams>(
    'standard',
    () => import('./Post/CommunityGalleryPageDetail'),
    { getId: ({ params }) => params?.id?.toString() },
  ),
  CommunityGalleryLikeListModal: screen<Params.LikersParams>(
    'modal',
    () => import('./Post/CommunityGalleryLikeListModal'),
  ),
  CommunityGallerySearch: screen<Params.PostSearchParams>(
    'standard',
    () => import('./Search/CommunityGallerySearch'),
    { header: 'none' },
  ),
  CommunityGalleryWrite: screen<Params.PostFormParams>(
    'standard',
    () => import('./Write/CommunityGalleryWrite'),
    { needsOpener: false },
  ),
  CommunityMyActivityPage: screen(
    'standard',
    () => import('./MyActivity/CommunityMyActivityPage'),
    {
      title: '내 활동',
    },
  ),
  CommunityGalleryNoticeDetail: screen<Params.NoticeParams>(
    'standard',
    () => import('./Notice/CommunityGalleryNoticeDetail'),
  ),
  TuteeSalonPage: screen('standard', () => import('./Salons/TuteeSalonPage'), {
    title: '학생 갤러리',
  }),
  TutorSalonPage: screen('standard', () => import('./Salons/TutorSalonPage'), {
    title: '선생님 갤러리',
  }),
};
