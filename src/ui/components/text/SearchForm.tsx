import { type Ref, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { Color, Font, Radius, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';

import { Text } from '../native';
import { CTextInput, type CTextInputProps } from './CTextInput';

interface SearchInput {
  value: string;
  isFocused: boolean;
  props: Omit<CTextInputProps, 'ref'> & { ref?: Ref<TextInputInstance> };
}

interface Props {
  /** The state of the field, from `useInput`. */
  input: SearchInput;
  /** Off, the form shows its placeholder, and only the icon can be pressed. */
  enabled?: boolean;
  placeholder?: string;
  autoFocus?: boolean;
  /** The form searches while the user types: it offers to clear as soon as there is a text. */
  autoSearch?: boolean;
  /**
   * The result for the text shows, which the icon then clears. Missing, the form finds out itself.
   */
  isSearched?: boolean;
  onSearchPress?: () => void;
  /** The caller empties the input. */
  onClearPress?: () => void;
  onPressIcon?: () => void;
  /** The icon that clears. */
  clearColor?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const styles = StyleSheet.create({
  box: Style({ h: 48, py: 13, pl: 16, pr: 14, b: 1, r: Radius.md, flex: 'center' }),
  fill: { flex: 1 },
  off: { backgroundColor: Color.Grayscale_1 },
  placeholder: { color: Color.Grayscale_4 },
  icon: Style({ w: 20, h: 20, ml: 8 }),
});

export function SearchForm({
  input,
  enabled = true,
  placeholder,
  autoFocus = true,
  autoSearch = false,
  isSearched: isSearchedNow,
  onSearchPress,
  onClearPress,
  onPressIcon,
  clearColor = Color.Grayscale_4,
  style,
  containerStyle,
  textStyle,
}: Props) {
  const [lastSearched, setLastSearched] = useState('');
  const hasResult = input.value !== '' && (autoSearch || input.value === lastSearched);
  const searched = isSearchedNow ?? hasResult;
  const search = () => {
    setLastSearched(input.value);
    onSearchPress?.();
  };
  const borderColor = input.isFocused ? Color.Grayscale_6 : Color.Grayscale_3;
  return (
    <View style={style}>
      <View style={[styles.box, { borderColor }, containerStyle, !enabled && styles.off]}>
        <Row>
          {enabled ? (
            <CTextInput
              {...input.props}
              style={[Font.style.Body1_R, styles.fill, textStyle]}
              placeholder={placeholder}
              returnKeyType="search"
              autoFocus={autoFocus}
              onSubmitEditing={search}
            />
          ) : (
            <Text style={[Font.style.Body1_R, styles.fill, textStyle, styles.placeholder]}>
              {placeholder}
            </Text>
          )}
          <Row onPress={onPressIcon}>
            <ThrottledPressable
              aria-label={searched ? '검색어 지우기' : '검색'}
              hitSlop={10}
              style={styles.icon}
              onPress={searched ? onClearPress : search}
            >
              <VectorIcon
                name={searched ? 'close-circle' : 'search'}
                size={20}
                color={searched ? clearColor : Color.Grayscale_8}
              />
            </ThrottledPressable>
          </Row>
        </Row>
      </View>
    </View>
  );
}
