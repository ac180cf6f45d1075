/*
 * Chooses a picture and a title for the kind of list that is empty and shows them in an EmptyView.
 * The invitation to write and its button appear together, and only when the caller passes
 * onPressButton.
 */
import { Color } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import type { COMMUNITY_LIST_EMPTY_CASE } from '@/utils/community';

/**
 * The union of the values in COMMUNITY_LIST_EMPTY_CASE, not of its keys.
 */
type EmptyCase = (typeof COMMUNITY_LIST_EMPTY_CASE)[keyof typeof COMMUNITY_LIST_EMPTY_CASE];

interface Props {
  emptyCase: EmptyCase;
  /** Writes the first post. Without it nothing is offered. */
  onPressButton?: () => void;
}

const { illustration } = AppAssets.images;
/**
 * Each look is a function, so its picture is read only when that case is drawn. The satisfies
 * clause demands an entry for each EmptyCase: a new value in COMMUNITY_LIST_EMPTY_CASE does not
 * compile until it has a look here.
 */
const looks = {
  search: () => [illustration.no_result, '일치하는 검색결과가 없어요'],
  my_write: () => [illustration.noWrite, '작성한 글이 없어요'],
  my_reply: () => [illustration._80.no_reply, '작성한 댓글이 없어요'],
  my_scrap: () => [illustration.noBookmark, '스크랩한 글이 없어요'],
  best: () => [illustration.noWrite, '아직 베스트 글이 없어요'],
  gallery: () => [illustration.noWrite, '작성된 게시글이 없어요'],
} satisfies Record<EmptyCase, () => [unknown, string]>;

/** Stands in the place of posts. */
export function CommunityListEmptyResult({ emptyCase, onPressButton }: Props) {
  const [picture, title] = looks[emptyCase]();
  return (
    <EmptyView
      picture={picture}
      title={title}
      text={onPressButton && '새 게시글을 등록하고 다양한 의견을 나눠보세요.'}
    >
      {onPressButton && (
        <TextButton
          isOutline
          title="게시글 작성하기"
          buttonColor={Color.ZuzodiRizuz_D1}
          onPress={onPressButton}
        />
      )}
    </EmptyView>
  );
}
