import { type ReactNode, useState } from 'react';

import { PressableText } from '@/platform/pressable';
import { Color } from '@/theme';

/** Of twice as many signs a browser takes four times as long to make lines. */
export const PART = 10_000;

interface Props {
  children: string;
  /** Draws what is shown of the text. */
  draw?: (part: string) => ReactNode;
}

/** What a `Text` holds of a very long text: its beginning, and more with each press. */
export function LongText({ children: text, draw = (part) => part }: Props) {
  const [shown, setShown] = useState({ text, length: PART });
  // A row of a list is used again for another text.
  const length = shown.text === text ? shown.length : PART;
  return (
    <>
      {draw(text.slice(0, length))}
      {length < text.length && (
        <PressableText
          role="button"
          allowFontScaling={false}
          style={more}
          onPress={() => setShown({ text, length: length + PART })}
        >
          {'… 더 보기'}
        </PressableText>
      )}
    </>
  );
}

const more = { color: Color.Grayscale_5 };
