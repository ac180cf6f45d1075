/*
 * Puts three buttons beneath a request card: edit, close and lift. Editing navigates to the form
 * with the whole request, while closing and lifting go through useRequestActions. The toast
 * belongs to the list around the rows, which hands its showToast down to each of them.
 */
import { memo } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonRequest } from '@/records/request';
import { Layout, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { lightGreen, quiet } from '@/ui/components/buttons/looks';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { useRequestActions } from '../shared/useRequestActions';
import { RequestCard } from './RequestCard';

interface Props {
  lessonRequest: LessonRequest;
  showToast: ShowToast;
}

/** An open request with what its owner can do. */
export const LessonRequestItemView = memo(function LessonRequestItemView({
  lessonRequest,
  showToast,
}: Props) {
  const navigation = useAppNavigation();
  // The hook runs once per row, yet all rows report through the showToast passed in. That function
  // should keep its identity between renders, since a new one would defeat the memo around this
  // component.
  const { askToClose, lift } = useRequestActions(showToast);
  return (
    <RequestCard lessonRequest={lessonRequest}>
      <ButtonRow style={styles.buttons}>
        <TextButton
          title="수정"
          {...styles.edit}
          onPress={() => navigation.navigate('LessonRequestFormPage', { lessonRequest })}
        />
        <TextButton
          title="공고 마감"
          {...styles.action}
          onPress={() => askToClose(lessonRequest, '공고 마감')}
        />
        <TextButton
          title="끌어올리기"
          {...styles.action}
          onPress={() => void lift(lessonRequest)}
        />
      </ButtonRow>
    </RequestCard>
  );
});

const styles = {
  buttons: Style({ g: 8, mt: 16 }),
  edit: { ...quiet, isSmall: true },
  action: {
    ...lightGreen,
    isSmall: true,
    style: Layout.fit,
  },
};
