/*
 * Holds the pieces that guide a tutor in handing in a paper: a button to an outside guide, and the
 * notes on what to submit. The button is chosen by document type. Notes come as a text with an
 * optional part to stress; several become a dotted list in smaller type, while a single one is
 * drawn through Marked without a dot.
 */
import type { TutoringAuthDoc } from '@/records/tutor';
import { settings } from '@/settings';
import { Color, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { documentTexts } from '@/ui/components/labels/documentTexts';
import { Box } from '@/ui/components/layout/Box';
import { Text } from '@/ui/components/native';
import { DotText } from '@/ui/components/text/DotText';
import { HighlightText } from '@/ui/components/text/HighlightText';
import { Utility } from '@/utils/Utility';

import type { Note } from './documentNotes';

/** Leads to how one gets the paper. */
export function GuideButton({ docType }: Pick<TutoringAuthDoc, 'docType'>) {
  const { guide } = documentTexts[docType] ?? {};
  // This type has its own link and wording, so it is handled before the general guide and shows a
  // button even without one.
  if (docType === 'BUSINESS_LICENSE_FOR_ONLINE') {
    return (
      <TextButton
        title="서류 발급 전 화상과외 업종 확인하기"
        buttonColor={Color.VelmosOrange_L3}
        textColor={Color.VelmosOrange}
        onPress={() => Utility.OpenURL(settings.documentGuides.videoTrade)}
      />
    );
  }
  // The double negation yields false when there is no guide, which React draws as nothing.
  return (
    !!guide && (
      <TextButton
        title="서류 발급방법 확인하기"
        {...outline}
        onPress={() => Utility.OpenURL(guide)}
      />
    )
  );
}

/** A note with the part that counts in colour. */
export const Marked = ({ text, strong }: Note) => (
  <HighlightText
    text={text}
    highlight={strong}
    highlightIndex={0}
    numberOfLines={0}
    style={styles.text}
    hightlihgtStyle={styles.strong}
  />
);

/**
 * Renders pieces without a Text of its own, so it must stand inside one; DotText wraps it below.
 */
const Strong = ({ text, strong = '' }: Note) => {
  // '앞면 사진 필수' with '사진' gives '앞면 ' and ' 필수', and the stressed part is put back between them.
  // strong should occur once in the text, as just two pieces are used. Without it the text stays
  // whole, since splitting by an empty string would cut it into characters.
  const [before, after] = strong ? text.split(strong) : [text];
  return (
    <>
      {before}
      {!!strong && <Text style={styles.noteStrong}>{strong}</Text>}
      {after}
    </>
  );
};

/** What the picture must and must not show. */
export const SubmissionNotes = ({ notes }: { notes: readonly Note[] }) => (
  <Box title="제출 시 안내사항">
    {notes.map(({ text, strong }) =>
      notes.length > 1 ? (
        <DotText key={text}>
          <Strong text={text} strong={strong} />
        </DotText>
      ) : (
        <Marked key={text} text={text} strong={strong} />
      ),
    )}
  </Box>
);

const styles = {
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_8 }),
  strong: Style({ t: 'b1-m', tColor: Color.ZuzodiRizuz_D1 }),
  noteStrong: Style({ t: 'b2-m', tColor: Color.ZuzodiRizuz_D1 }),
};
