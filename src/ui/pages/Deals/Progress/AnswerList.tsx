import type { ProgressAnswer } from '@/records/matching';
import { Style } from '@/theme';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';

interface Props {
  /** In the order of the answers: there will be lessons, still talking, there will be none. */
  names: readonly [string, string, string];
  /** The answer given so far. */
  value?: ProgressAnswer;
  onSelected: (answer: ProgressAnswer) => void;
}

const codes: ProgressAnswer[] = ['progress_will', 'progress_ing', 'progress_willnot'];

export const AnswerList = ({ names, value, onSelected }: Props) => (
  <RadioButtonContainer
    items={codes.map((code, i) => ({ code, name: names[i], selected: code === value }))}
    itemContainerStyle={list}
    onItemSelected={({ code }) => onSelected(code)}
  />
);

const list = Style({ mt: 16 });
