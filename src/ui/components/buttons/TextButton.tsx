import { createContext, useContext } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { Color, Style } from '@/theme';

import { type GlyphName, VectorIcon } from '../icons/VectorIcon';
import { Text } from '../native';
import { FillsHeight } from './ButtonRow';
import { ThrottledPressable, type ThrottleProps } from './ThrottledPressable';

export interface TextButtonProps extends ThrottleProps {
  title?: string;
  /** Stands before the title, in its colour. */
  icon?: GlyphName;
  /** Stands behind the title: where a press leads. */
  endIcon?: GlyphName;
  onPress?: (event: GestureResponderEvent) => void;
  /** `ZuzodiRizuz` when missing. */
  buttonColor?: string;
  textColor?: string;
  isOutline?: boolean;
  /** For a button beside what it belongs to, and for those of a card. */
  isSmall?: boolean;
  /** Of a button that folds something away. */
  'aria-expanded'?: boolean;
  disabled?: boolean;
  /** A disabled button that still calls `onPress`, to say why it is off. */
  disabledButtonPressable?: boolean;
  /** Places the button. */
  style?: StyleProp<ViewStyle>;
  /** Sizes the button's box; its colours come from the props above. */
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** True around buttons that act on a record of which only a list has told yet. */
export const ButtonsWait = createContext(false);

const box = Style({ layout: ['center'], px: 16, py: 12, r: 8, b: 1 });
const filling = { flexGrow: 1 };
const smallBox = Style({ px: 12, py: 7 });
const inLine = Style({ layout: ['row'], flex: 'center', g: 4 });
const caption = Style({ t: 'b1-m', tx: 'center' });
const smallCaption = Style({ t: 'b2-m' });

export function TextButton({
  title,
  icon,
  endIcon,
  onPress,
  buttonColor,
  textColor,
  isOutline,
  isSmall,
  'aria-expanded': isExpanded,
  disabled,
  disabledButtonPressable,
  style,
  buttonStyle,
  textStyle,
  needThrottle,
  throttleTime,
}: TextButtonProps) {
  const isWaiting = useContext(ButtonsWait);
  const isFilling = useContext(FillsHeight);
  const main = buttonColor || Color.ZuzodiRizuz;
  const color = textColor || (isOutline ? main : Color.White);
  const look = {
    backgroundColor: isOutline ? Color.White : main,
    borderColor: main,
    opacity: disabled || isWaiting ? 0.5 : 1,
  };
  const isOff = isWaiting || (disabled && disabledButtonPressable !== true);
  return (
    <View style={style}>
      <ThrottledPressable
        role="button"
        aria-expanded={isExpanded}
        aria-disabled={disabled || isWaiting}
        style={[
          box,
          isSmall && smallBox,
          (icon || endIcon) && inLine,
          isFilling && filling,
          buttonStyle,
          look,
        ]}
        onPress={isOff ? undefined : onPress}
        needThrottle={needThrottle}
        throttleTime={throttleTime}
      >
        {icon && <VectorIcon name={icon} size={16} color={color} />}
        <Text style={[caption, isSmall && smallCaption, textStyle, { color }]}>{title}</Text>
        {endIcon && <VectorIcon name={endIcon} size={16} color={color} />}
      </ThrottledPressable>
    </View>
  );
}
