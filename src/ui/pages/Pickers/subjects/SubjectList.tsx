/*
 * Joins the subjects with what is known about them, namely the keyword, the disabled ids and the
 * choice, and lets the selector container draw the result with `SubjectItem`. The choice itself
 * stays with the parent.
 */
import { memo } from 'react';

import { Space } from '@/theme';
import { ScrollSelectorContainer } from '@/ui/components/selectors/SelectorContainer';

import { isChosen, type SubjectChoice } from './subjectGroups';
import { SubjectItem } from './SubjectItem';

interface Props {
  subjects: readonly SubjectChoice[];
  chosen: readonly SubjectChoice[];
  /**
   * A subject without a code is not disabled by these.
   */
  disabledIds?: readonly string[];
  /** Marked in the names. */
  keyword?: string;
  /**
   * Should stay the same function between drawings, as should the arrays, or the memo has no
   * effect.
   */
  onChoose: (subject: SubjectChoice) => void;
}

const list = { paddingHorizontal: Space.xl };

/** Drawn anew only when it shows something else, so that typing does not wait for it. */
export const SubjectList = memo(function SubjectList({
  subjects,
  chosen,
  disabledIds,
  keyword,
  onChoose,
}: Props) {
  return (
    <ScrollSelectorContainer
      itemProvider={SubjectItem}
      itemContainerStyle={list}
      onItemSelected={onChoose}
      items={subjects.map((subject) => ({
        ...subject,
        keyword,
        disabled: !!subject.code && disabledIds?.includes(subject.code),
        selected: isChosen(chosen, subject.code),
      }))}
    />
  );
});
