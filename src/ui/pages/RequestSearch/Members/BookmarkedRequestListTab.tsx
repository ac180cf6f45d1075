/*
 * Lists the members who have bookmarked the logged-in tutor, page by page, with their total above.
 * An answer of the server feeds both the rows and the count in a shared atom, and the rows pass
 * through `useWithoutBlocked` before they are drawn. A press on a row leads to a sheet with the
 * open requests of that member, and from there to the detail page of the one chosen. When a user
 * is removed on that page, a callback brings it back here and the list loads again.
 */
import { useAtom } from 'jotai';

import { useAppNavigation } from '@/platform/navigation';
import { isOpen } from '@/rules/request';
import { type BookmarkingMember, UserApiService } from '@/services/UserApiService';
import { BookmaredRequestCountState } from '@/state/atoms/lessons';
import { usePages } from '@/state/queries/usePages';
import { members, requests } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Column } from '@/ui/components/layout/Column';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { Text } from '@/ui/components/native';
import { LessonListHeaderView } from '@/ui/components/search/LessonListHeaderView';
import { PagedList } from '@/ui/components/lists/PagedList';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { useWithoutBlocked } from '@/ui/hooks/useWithoutBlocked';
import { introductionTab } from '@/utils/tabs';

import { BookmarkingMemberItem } from './BookmarkingMemberItem';

/** Of a member only this list tells the requests. */
const records = { ...members, parts: { requests }, own: ['requests'] };
/**
 * Rows here are members already, so the one to check for a block is the row itself; the list of
 * offers has to reach into the request for it.
 */
const itself = (member: BookmarkingMember) => member;
const renderMember = (member: BookmarkingMember) => <BookmarkingMemberItem {...member} />;

/** The students and parents who have bookmarked the tutor. */
export function BookmarkedRequestListTab({ showToast }: { showToast?: ShowToast }) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser();
  const userId = user?.id;
  // The total lives in an atom, so it isn't tied to the life of this tab, and other components can
  // read it.
  const [count, setCount] = useAtom(BookmaredRequestCountState);
  // The user's id is part of the key, so another login doesn't share this list, and nothing is
  // asked for until the id is known.
  const pages = usePages<BookmarkingMember>(
    ['BookmarkedRequestListTab', userId],
    async (page, signal) => {
      const query = { page, userId, isBookmarked: true, withLessonRequest: true };
      // The rows go on under the name `list`, and the count is taken out for the atom; the rest of
      // the answer passes through untouched.
      const { users, bookmarkCount, ...answer } = await UserApiService.GetList(query, signal);
      // A failed answer leaves the former total standing, while a good one that brings no count
      // sets it to 0.
      if (answer.isSuccess && users) setCount(bookmarkCount ?? 0);
      return { ...answer, list: users };
    },
    { records, enabled: userId !== undefined },
  );
  const { rows, removeUser } = useWithoutBlocked(pages.rows, showToast, itself);

  const choose = (member: BookmarkingMember) => {
    // A member without a list of requests is treated like one whose requests are all closed: a
    // toast says so and no sheet opens. Of three requests with one open, the sheet gets just that
    // one.
    const open = (member.requests ?? []).filter(isOpen);
    if (open.length === 0) {
      return showToast?.(`${member.nickname}님이 등록한 과외모집공고가 없습니다.`);
    }
    navigation.navigate('SelectUserLessonRequestModal', {
      description: `나를 찜한 ${member.nickname}님이 모집중인 공고입니다.\n제안 가능한 공고가 있는지 확인해보세요.`,
      user: member,
      requests: open,
      // Runs with the request that was pressed in the sheet.
      onComplete: (lessonRequest) => {
        // `isDone` in rowTexts reads `alreadySeen`, so from now on the request counts as dealt
        // with and its row is drawn grey.
        requests.change(lessonRequest.id, { alreadySeen: true });
        navigation.navigate('LessonRequestDetailPage', {
          lessonRequest,
          // The detail page calls this with its own arguments, which go on unchanged to the
          // `removeUser` of this list. The reload comes second and sets the total anew through the
          // fetch above.
          removeUser(...blocked) {
            removeUser(...blocked);
            // The servers count who is left.
            pages.reload();
          },
        });
      },
    });
  };
  // The filtered rows must come after the spread, or the unfiltered ones in `pages` would win.
  return (
    <PagedList
      pages={{ ...pages, rows }}
      header={
        <Column>
          <LessonListHeaderView fromRequestList />
          <Text style={styles.total}>
            총 <Text style={styles.count}>{count}</Text>명
          </Text>
        </Column>
      }
      renderRow={renderMember}
      onRowPress={choose}
      empty={
        <EmptyView
          picture={AppAssets.images.illustration._80.no_pass}
          title="아직 나를 찜한 학생/학부모 회원이 없어요."
          text={
            '선생님의 매력과 실력을 소개서에 더 자세히 어필하고,\n더 많은 찜과 상담 요청을 받아보세요!'
          }
        >
          <TextButton
            title="내 선생님 소개서 보완하기"
            isOutline
            buttonColor={Color.ZuzodiRizuz_D1}
            textColor={Color.ZuzodiRizuz_D1}
            onPress={() =>
              navigation.navigate('MyLessonTutorDetailPage', {
                initialTabIndex: introductionTab.classInformation,
              })
            }
          />
        </EmptyView>
      }
    />
  );
}

const styles = {
  total: Style({ t: 'b1-r', px: 16, pb: 8, bgColor: Color.Grayscale_1 }),
  count: Style({ t: 'b1-b' }),
};
