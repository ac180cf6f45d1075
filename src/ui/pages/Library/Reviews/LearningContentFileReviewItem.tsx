/*
 * Shows one review in a list: its head, then its text or, for a blocked writer, a notice in its
 * place, and last the file with the price turned off.
 */
import type { ComponentProps } from 'react';

import { Color, Style } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { BlockedText } from '@/ui/components/members/BlockedText';
import { Text } from '@/ui/components/native';

import { LearningContentListItem } from '../shared/LearningContentListItem';
import { ReviewHead } from './ReviewHead';

/** A review above the file that it is about. */
export function LearningContentFileReviewItem(props: ComponentProps<typeof ReviewHead>) {
  // The user and the file may be lacking: without a user the text is shown, without a file the
  // item ends after it.
  const { user, ment, file } = props.review;
  return (
    <Column style={styles.item}>
      <ReviewHead {...props} isInList />
      {user?.isBlock ? (
        <BlockedText style={styles.below}>후기예요.</BlockedText>
      ) : (
        <Text style={styles.text}>{ment}</Text>
      )}
      {file && <LearningContentListItem content={file} priceEnabled={false} style={styles.file} />}
    </Column>
  );
}

const styles = {
  item: Style({ px: 16, pt: 24, pb: 12, bb: 8, bColor: Color.Grayscale_1 }),
  text: Style({ t: 'b1-r', mt: 12, tColor: Color.Grayscale_8 }),
  below: { marginTop: 12 },
  file: Style({ mt: 20, mx: -16 }),
};
