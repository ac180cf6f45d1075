/*
 * Shows a row of five stars, either as one picture or as buttons, depending on whether
 * onSelectScore is given. The value passed in is clamped and copied into state; presses then
 * change that copy, and an effect reports the result.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Style } from '@/theme';
import { Pressable } from '@/platform/pressable';

import { Star, type StarLook } from './Star';
import { clampStars, fillOf, STARS, starsAfterPress } from './stars';

interface Props extends StarLook {
  /** From 0 to 5. */
  value: number;
  /** Lets the stars be pressed. Told every value they show, the first one too. */
  onSelectScore?: (value: number) => void;
  /** At least one star stays lit. */
  disableZero?: boolean;
  /** On both sides of each star. */
  gap?: number;
  style?: StyleProp<ViewStyle>;
}

export function StarView({ value, onSelectScore, disableZero, gap = 3, style, ...look }: Props) {
  const given = clampStars(value);
  // The pair holds what is shown and the given value it started from. A press changes shown and
  // keeps from, so the press survives rerenders until the caller passes another value.
  const [{ shown, from }, setShown] = useState({ shown: given, from: given });
  // Setting state while rendering makes React render again at once, so the old stars aren't
  // painted first.
  if (from !== given) setShown({ shown: given, from: given });

  // The effect event sees the latest onSelectScore without being a dependency, so a new callback
  // alone reports nothing.
  const report = useEffectEvent((stars: number) => onSelectScore?.(stars));
  useEffect(() => report(shown), [shown]);

  const star = { marginHorizontal: gap };
  const stars = STARS.map((place) => <Star key={place} {...look} type={fillOf(place, shown)} />);
  if (!onSelectScore) {
    return (
      <View role="img" aria-label={`별점 ${shown}점`} style={[row, style]}>
        {stars.map((glyph, index) => (
          <View key={index} style={star}>
            {glyph}
          </View>
        ))}
      </View>
    );
  }
  return (
    <View style={[row, style]}>
      {stars.map((glyph, index) => (
        <Pressable
          key={index}
          role="button"
          aria-label={`별 ${index + 1}개`}
          style={star}
          onPress={() =>
            setShown({ from, shown: starsAfterPress(STARS[index], shown, disableZero) })
          }
        >
          {glyph}
        </Pressable>
      ))}
    </View>
  );
}

const row = Style({ layout: ['row'] });
