/*
 * Lets a member score a file and write about it, both for a first review and for a change of an
 * old one. The score and the words live in local state that starts from the given review, and the
 * header's button sends them through `saveFileReview`. A saved review closes the form and goes to
 * `onSave`; a refusal is told by `sayRefusal`, and the form doesn't go back.
 */
import { useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { LearningContentFile, LearningContentReview } from '@/records/learningContent';
import { saveFileReview } from '@/state/changes/fileReviews';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { useUnsavedQuestion } from '@/ui/components/dialogs/useUnsavedQuestion';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { UrlImage } from '@/ui/components/images/UrlImage';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { ScrollView, Text } from '@/ui/components/native';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { CommentBox } from '@/ui/components/writing/CommentBox';
import { ScoreField } from '@/ui/components/writing/ScoreField';

/**
 * The score a first review starts with. A review being changed starts with its own, so one of 7.5
 * opens at 7.5.
 */
const BEST = 10;

/**
 * The names fall back with `||`, so an empty name gets the default text just as a missing one
 * does.
 */
const ReviewedFile = ({ companyLogo, seriesName, name }: LearningContentFile) => (
  <Row style={styles.file}>
    <UrlImage
      url={companyLogo}
      defaultSource={AppAssets.images.illustration.logo_black_white}
      size={102}
      resizeMode="contain"
    />
    <Column style={styles.texts}>
      <Text numberOfLines={1} style={styles.series}>
        {seriesName || '시리즈명'}
      </Text>
      <Text numberOfLines={2} style={styles.name}>
        {name || '자료명'}
      </Text>
    </Column>
  </Row>
);

interface ScoreProps {
  score: number;
  onChange: (score: number) => void;
}

const ScoreLayout = (props: ScoreProps) => (
  <Column style={styles.score}>
    <Text style={styles.question}>이 자료가 도움이 되었나요?</Text>
    <ScoreField {...props} label="도움" disableZero decimals={1} />
  </Column>
);

interface Props {
  file: LearningContentFile;
  /** The one to change. */
  review?: LearningContentReview;
  onSave?: (review: LearningContentReview) => void;
}

export function ReviewForm({ file, review, onSave }: Props) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser();
  // State keeps its first value, so `saveFileReview` is given the review as it was when the form
  // opened, even if the prop changes later.
  const [opened] = useState(review);
  // `??` replaces just a missing score; a stored 0 would stay 0.
  const [score, setScore] = useState(review?.score ?? BEST);
  const [ment, setMent] = useState(review?.ment ?? '');
  const page = useRef<ScrollViewInstance>(null);
  // Both values the member can edit are listed here; a further field has to join them.
  useUnsavedQuestion([score, ment]);

  const { mutate: save } = useSyncMutation(['save_file_review', file.id], async () => {
    // The same test for empty words disables the header's button.
    if (!user || !ment) return;
    const answer = await saveFileReview({ userId: user.id, fileId: file.id, ment, score }, opened);
    // A success without an item counts as a refusal too, because `onSave` needs the saved review.
    if (!answer.isSuccess || !answer.item) return sayRefusal(answer);
    // Leaving comes before `onSave`, so a toast shown by the opener follows the form's closing.
    navigation.goBack();
    onSave?.(answer.item);
  });
  return (
    <>
      <HeaderAction disabled={!ment} onPress={() => void save()} />
      <ScrollView ref={page} contentContainerStyle={styles.content}>
        <ReviewedFile {...file} />
        <ScoreLayout score={score} onChange={setScore} />
        <CommentBox
          label="후기"
          placeholder="자료가 어떤 도움이 되었는지 내용을 입력해주세요."
          page={page}
          value={ment}
          onChange={setMent}
        />
      </ScrollView>
    </>
  );
}

const styles = {
  content: Style({ layout: ['grow'] }),
  file: Style({ px: 16, py: 12, g: 12 }),
  texts: [Layout.fit, Style({ g: 4 })],
  series: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  name: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  score: Style({ py: 24, g: 12, by: 1, bColor: Color.Grayscale_1 }),
  question: Style({ t: 'h3-m', tx: 'center' }),
};
