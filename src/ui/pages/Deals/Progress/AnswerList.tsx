/*
 * Draws the answers as radio rows, marking the one whose code equals the given value. It holds no
 * state: a tap only reports the code, and the parent passes the new value back in.
 */
import type { ProgressAnswer } from '@/records/matching';
import { Style } from '@/theme';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import type { progressAnswers } from '@/utils/labels';

interface Props {
  answers: typeof progressAnswers;
  /** The answer given so far. */
  value?: ProgressAnswer;
  onSelected: (answer: ProgressAnswer) => void;
}

export const AnswerList = ({ answers, value, onSelected }: Props) => (
  <RadioButtonContainer
    items={answers.map((one) => ({ ...one, selected: one.code === value }))}
    itemContainerStyle={list}
    onItemSelected={({ code }) => onSelected(code)}
  />
);

const list = Style({ mt: 16 });
