/*
 * Lays out the fields for writing a post, as the board's settings ask: a title, filters and a
 * visibility check among tutors, or one topic, then the pictures and the text. The form lives with
 * the caller; the fields show parts of it and report edits through `change`. On a new post with
 * topics the choice comes first, and the focus moves to the first field once the sheets have
 * closed.
 */
import { type RefObject, useEffect, useRef } from 'react';
import type { TextInputInstance } from 'react-native';

import type { CommunityCategory, CommunityType } from '@/records/community';
import { Color, Layout, Style } from '@/theme';
import { CheckBoxSelectedFooter } from '@/ui/components/checkboxes/CheckBoxSelectedFooter';
import { CheckRow } from '@/ui/components/checkboxes/CheckRow';
import { CTextInput } from '@/ui/components/text/CTextInput';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { COMMUNITY_WRITE_PLACEHOLDER, getCommunityTexts } from '@/utils/community';

import { CommunityGallerySearchFilter } from '../Boards/CommunityGallerySearchFilter';
import { boardOf } from '../shared/boards';
import { useTopics } from '../shared/useTopics';
import { HelpBand, useWritingRest } from './HelpBand';
import { LONGEST_TITLE, type PostForm } from './postForm';
import { TopicRow } from './TopicRow';
import { TOPIC_LIMIT, useFirstQuestion, useTopicSheets } from './useTopicSheets';

interface Props {
  board?: CommunityType;
  form: PostForm;
  /**
   * Gets only the fields that differ, so the caller has to lay them over the rest.
   */
  change: (changes: Partial<PostForm>) => void;
  /** The post is there already. */
  isChange: boolean;
  /**
   * Should keep its identity between renders: the effect on the title's length depends on it and
   * would otherwise repeat the toast.
   */
  showToast: ShowToast;
  /** The pictures, between what the post is about and what it says. */
  pictures: React.ReactNode;
}

/**
 * On boards with one topic, the topic's own hint wins, its runs of line breaks drawn together:
 * "a\r\n\r\nb" becomes "a\nb". `||` lets an empty hint fall back to the prompt as well.
 */
const placeholderOf = (board: CommunityType | undefined, topic: CommunityCategory | undefined) =>
  boardOf(board).topics === 'one'
    ? topic?.placeholder?.replace(/[\r\n]+/g, '\n') || '주제를 선택해주세요'
    : getCommunityTexts(COMMUNITY_WRITE_PLACEHOLDER, board);

/** Without the chosen ones of one code. */
const without = <Item extends { code?: unknown }>(items: Item[] | undefined, code: unknown) =>
  items?.filter((item) => item.code !== code);

/** What is written, in the fields that the board asks for. */
export function PostFields({ board, form, change, isChange, showToast, pictures }: Props) {
  // The defaults let the footer count and join the two lists when the form lacks them.
  const { title, ment, categories, subjects = [], lessonGrades = [], authOnly } = form;
  const { hasTitles, topics: wanted, isAmongTutors } = boardOf(board);
  const { topics, missing } = useTopics(board, { staleTime: Infinity });
  // Turns `autoFocus` off in both fields, so that neither takes the focus while the topics are
  // being asked for.
  const beginsWithTopics = !isChange && wanted !== 'none';

  const titleField = useRef<TextInputInstance>(null);
  const textField = useRef<TextInputInstance>(null);
  // The ref is picked here but read in `onClosed`, when the field has been mounted.
  const first: RefObject<TextInputInstance | null> = hasTitles ? titleField : textField;
  const askForTopics = useTopicSheets({
    board,
    topics,
    missing,
    categories,
    onChosen: (chosen) => change({ categories: chosen }),
    onClosed: () => first.current?.focus(),
  });
  // A title or text that is there already holds the first question back. `TopicRow` opens the same
  // sheets on a press.
  useFirstQuestion(!!topics, beginsWithTopics && !title && !ment, askForTopics);
  const { isResting, field } = useWritingRest();

  useEffect(() => {
    // Typing stops at `maxLength`, so reaching the limit is the moment to speak; `>` would miss
    // it. A title that falls below the limit and fills up again brings the toast once more.
    if (hasTitles && title.length >= LONGEST_TITLE) {
      showToast(`제목은 ${LONGEST_TITLE}자 이내로 입력해주세요.`);
    }
  }, [hasTitles, title, showToast]);
  return (
    <>
      {hasTitles && (
        <CTextInput
          {...field}
          ref={titleField}
          aria-label="제목"
          autoFocus={!beginsWithTopics}
          placeholder={`제목 ${LONGEST_TITLE}자 이내 입력`}
          maxLength={LONGEST_TITLE}
          value={title}
          style={styles.title}
          onChangeText={(text) => change({ title: text })}
        />
      )}
      {isAmongTutors && (
        <>
          <CommunityGallerySearchFilter
            {...TOPIC_LIMIT}
            communityCategoryList={topics}
            missing={missing}
            filter={form}
            change={change}
          />
          <CheckRow
            name="완전인증 선생님에게만 공개"
            isChecked={authOnly}
            style={styles.auth}
            onPress={() => change({ authOnly: !authOnly })}
          />
        </>
      )}
      {wanted === 'one' && <TopicRow name={categories?.[0]?.name} onPress={askForTopics} />}
      {pictures}
      <CTextInput
        {...field}
        ref={textField}
        multiline
        aria-label="내용"
        autoFocus={!beginsWithTopics && !hasTitles}
        placeholder={placeholderOf(
          board,
          topics?.find(({ id }) => id === categories?.[0]?.code),
        )}
        placeholderTextColor={Color.Grayscale_4}
        value={ment}
        style={styles.text}
        onChangeText={(text) => change({ ment: text })}
      />
      {isAmongTutors && isResting && <HelpBand />}
      {isAmongTutors && subjects.length + lessonGrades.length > 0 && (
        <CheckBoxSelectedFooter
          disableShowCount
          selectedItems={[...subjects, ...lessonGrades]}
          onItemCanceled={({ code }) =>
            change({
              subjects: without(subjects, code),
              lessonGrades: without(lessonGrades, code),
            })
          }
        />
      )}
    </>
  );
}

const styles = {
  title: Style({ t: 'h3-m', px: 16, py: 14, bb: 1, bColor: Color.Grayscale_2 }),
  auth: Style({ px: 16, py: 8 }),
  text: [Layout.fit, Style({ t: 'b1-r', m: 16, ty: 'top' })],
};
