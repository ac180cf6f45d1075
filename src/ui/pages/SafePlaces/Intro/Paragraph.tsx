/*
 * Sets the text style of the introduction on top of the shared Words, with one colour for marked
 * phrases.
 */
import { Color, Style } from '@/theme';
import { Words } from '@/ui/components/guides/parts';

interface Props {
  children: string;
  /** Phrases that stand out. */
  marked?: string[];
  isCentred?: boolean;
  isSmall?: boolean;
}

/**
 * The rest object carries the text and the marked phrases on to Words; the two flags are taken
 * out, as they turn into styles.
 */
export const Paragraph = ({ isCentred, isSmall, ...words }: Props) => (
  <Words
    {...words}
    markColor={Color.ZuzodiRizuz_D1}
    style={[isCentred && styles.centred, isSmall && styles.small]}
  />
);

const styles = {
  centred: Style({ tx: 'center' }),
  small: Style({ t: 'b2-r' }),
};
