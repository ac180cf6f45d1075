/*
 * Renders a band with one or two buttons, driven wholly by ClassReviewContext: the context says
 * whether to show it, what the review button is called and what each press opens.
 */
import { useContext } from 'react';
import { View } from 'react-native';

import { Color, Layout, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Text } from '@/ui/components/native';

import { ClassReviewContext } from '../useClassReview';

/** Invites to a review of the other side, and to a note on their reputation. */
export function ReviewPrompt({ isTutor }: { isTutor: boolean }) {
  const review = useContext(ClassReviewContext);
  // Covers both a missing provider value and a review that is not to be shown.
  if (!review?.isShown) return null;
  // An empty reviewTitle drops the review button and the word for it in the sentence, leaving the
  // reputation button alone. The title also picks the look: exactly '후기 수정' gives the outline, so
  // renaming it where it is made changes the colours here.
  const { reviewTitle, openReview, openReputationForm } = review;
  const who = isTutor ? '학부모님' : '선생님';
  return (
    <View style={styles.band}>
      <Text style={styles.text}>
        {`이 ${who}에 대한 ${reviewTitle ? '후기와 ' : ''}평판을 남겨보세요!`}
      </Text>
      <ButtonRow>
        <TextButton title="평판 남기기" {...orange} {...button} onPress={openReputationForm} />
        {reviewTitle && (
          <TextButton
            title={reviewTitle}
            {...(reviewTitle === '후기 수정' ? outline : orange)}
            {...button}
            onPress={openReview}
          />
        )}
      </ButtonRow>
    </View>
  );
}

const orange = { buttonColor: Color.VelmosOrange_L2, textColor: Color.VelmosOrange };
const button = { isSmall: true, style: Layout.fit };
const styles = {
  band: Style({ p: 16, g: 12 }),
  text: Style({ t: 'b1-m', tx: 'center', tColor: Color.Grayscale_8 }),
};
