/*
 * Lets a member write a review of a place or change the one already there. The page first waits
 * for the place, because the form takes its starting values from the member's review inside it.
 * All fields then live in one form object, which each section changes in part and the header
 * action saves whole. After a successful save the form closes, and the opener hears whether the
 * review was a first one.
 */
import { useRef, useState } from 'react';
import { type ScrollViewInstance, View } from 'react-native';

import { useAppNavigation, useScreenParams, useWritten } from '@/platform/navigation';
import type { SafePlaceDetail } from '@/records/safePlace';
import { savePlaceReview, type WrittenPlaceReview } from '@/state/changes/places';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Radius, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { useLeaveQuestion } from '@/ui/components/dialogs/useLeaveQuestion';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { NoRecord } from '@/ui/components/layout/NoRecord';
import { PageView } from '@/ui/components/layout/PageView';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { ScrollView, Text } from '@/ui/components/native';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { PhotoTiles } from '@/ui/components/photos/PhotoTiles';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { CommentBox } from '@/ui/components/writing/CommentBox';
import { ScoreField } from '@/ui/components/writing/ScoreField';
import { formatWith } from '@/utils/date';
import { Parser } from '@/utils/Parser';

import { usePlace } from '../usePlace';
import { FeatureChips } from './FeatureChips';
import { ReviewedPlace } from './ReviewedPlace';

const MOST_PHOTOS = 6;

export default function SafeTutoringPlaceReviewFormPage() {
  const { safePlaceId, onComplete } = useScreenParams<'SafeTutoringPlaceReviewFormPage'>();
  const { place, missing } = usePlace(safePlaceId);
  // This check must come before the next: without an id `usePlace` asks for nothing, so the page
  // would wait for a place that can't come.
  if (safePlaceId === undefined) return <NoRecord />;
  // `ReviewForm` mounts only once the place is here. Mounted earlier, it would fix its starting
  // values without the review that is to be changed.
  if (!place) return <PageView>{missing && <NotLoaded {...missing} />}</PageView>;
  return <ReviewForm place={place} onComplete={onComplete} />;
}

interface Props {
  place: SafePlaceDetail;
  /**
   * Gets true for a first review and false for a changed one.
   */
  onComplete?: (isFirst: boolean) => void;
}

const Optional = () => <Text style={styles.optional}>(선택)</Text>;

/** Writes what the member thinks of the place, or changes what is written already. */
function ReviewForm({ place, onComplete }: Props) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser();
  const { toast, showToast } = usePageToast();
  const page = useRef<ScrollViewInstance>(null);
  // The review as it stood when the form opened. State keeps that value, so a fresher place record
  // arriving meanwhile doesn't turn a new review into a change, or the other way round.
  const [opened] = useState(place.myReview);
  const [form, setForm, , first] = useWritten('review', (): Omit<WrittenPlaceReview, 'userId'> => {
    // A new review starts with score 0 and no features, the very values that keep the header
    // action disabled until the member has chosen both.
    const { visitDate, score = 0, feature = [], comment, images = [] } = opened ?? {};
    const today = formatWith(new Date(), 'YYYY-MM-DD');
    // `||` rather than a default in the line above, so that an empty date also becomes today.
    return { visitDate: visitDate || today, score, feature, comment, images };
  });
  // Merges into the form held at that moment, not the one this render saw, so two changes in quick
  // succession both survive.
  const change = (changes: Partial<typeof form>) => setForm((held) => ({ ...held, ...changes }));
  const { visitDate, score, feature, comment, images = [] } = form;

  useLeaveQuestion({ title: '리뷰 작성 화면을 나갈까요?' });
  const { mutate: save } = useSyncMutation(['save_place_review', place.id], async () => {
    if (!user || place.id === undefined) return;
    const written = { ...form, userId: String(user.id) };
    // `opened && first` is undefined where there was no review at opening; only a change hands
    // over `first` beside the new values.
    const answer = await savePlaceReview(place.id, written, opened && first);
    // A refusal ends here, with the form still open and its contents untouched.
    if (!answer.isSuccess) return sayRefusal(answer, showToast);
    navigation.goBack();
    // An answer without `isFirst` counts as a changed review.
    onComplete?.(!!answer.isFirst);
  });

  // Score and features are required, so score 0 or an empty list leads to the toast instead of a
  // save. Comment and photos are marked as optional.
  return (
    <PageView title="리뷰" withKeyboard style={Layout.noPadding} toast={toast}>
      <HeaderAction
        disabled={!score || feature.length === 0}
        onPress={() => void save()}
        onDisabledPress={() => showToast('필수 항목을 모두 입력해주세요.')}
      />
      <ScrollView ref={page} contentContainerStyle={styles.content}>
        <ReviewedPlace place={place} />
        <Section title="언제 방문하셨나요?">
          <Row style={styles.date}>
            <Text style={styles.label}>방문일</Text>
            <Text style={styles.day}>{Parser.formatDate(visitDate.replaceAll('.', '-'))}</Text>
            <TextButton
              {...outline}
              isSmall
              title="날짜 변경"
              onPress={() =>
                navigation.navigate('CalendarBottomSheetModal', {
                  prevSelected: visitDate,
                  disableFutureSelect: true,
                  // The day is stored as the calendar gives it. Only the text above turns dots
                  // into hyphens before formatting, so "2024.03.05" is read as "2024-03-05".
                  onSelected: (day) => change({ visitDate: day }),
                })
              }
            />
          </Row>
        </Section>
        <Section title="이 장소를 평가해주세요">
          <ScoreField label="별점" score={score} onChange={(given) => change({ score: given })} />
        </Section>
        <Section title="어떤 점이 좋았나요?">
          <FeatureChips chosen={feature} onChange={(chosen) => change({ feature: chosen })} />
        </Section>
        <Section title="더 자세하게 남기실 내용이 있으신가요?" mark={<Optional />}>
          <View style={styles.comment}>
            <CommentBox
              label="리뷰"
              placeholder="모두에게 도움이 될 수 있는 정보를 작성해주시면 좋아요. 욕설, 비방, 명예훼손성 표현은 주의해주세요."
              page={page}
              value={comment}
              onChange={(text) => change({ comment: text || undefined })}
            />
          </View>
        </Section>
        <Section title="첨부할 이미지가 있으신가요?" mark={<Optional />} style={styles.last}>
          <PhotoTiles
            photos={images}
            limitCount={MOST_PHOTOS}
            hidesFullTile
            onChange={(photos) => change({ images: photos })}
          />
        </Section>
      </ScrollView>
    </PageView>
  );
}

const styles = {
  content: Style({ layout: ['grow'], g: 8, bgColor: Color.Grayscale_1 }),
  date: Style({ g: 12 }),
  label: Style({ t: 'b1-r', tColor: Color.Grayscale_6 }),
  day: [Layout.fit, Style({ t: 'b1-m', tColor: Color.Grayscale_9 })],
  optional: Style({ t: 'c1-r', tColor: Color.Grayscale_5 }),
  comment: Style({ r: Radius.md, bgColor: Color.Grayscale_1 }),
  last: { flexGrow: 1 },
};
