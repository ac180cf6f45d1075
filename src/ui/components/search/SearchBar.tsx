import { useAppNavigation } from '@/platform/navigation';
import { Color, Layout, Style, ThemeDefaults } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { useInput } from '../forms/useInput';
import { VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { SearchForm } from '../text/SearchForm';

interface Props {
  placeholder: string;
  onSearch: (text: string) => void;
  /** Told every change, also that the field was emptied. */
  onChangeText?: (text: string) => void;
  /** The result for the text shows. Where it is missing the bar finds out by itself. */
  isSearched?: boolean;
}

/** Stands in the place of the header of a page that searches. */
export function SearchBar({ placeholder, onSearch, onChangeText, isSearched }: Props) {
  const { goBack } = useAppNavigation();
  const input = useInput('', { focused: true, onChangeText });
  return (
    <Row style={styles.bar}>
      <ThrottledPressable aria-label="뒤로가기" hitSlop={15} onPress={goBack}>
        <VectorIcon name="arrow-back" size={24} color={Color.Grayscale_8} />
      </ThrottledPressable>
      <SearchForm
        input={input}
        placeholder={placeholder}
        isSearched={isSearched}
        style={Layout.fit}
        containerStyle={styles.box}
        onSearchPress={() => onSearch(input.value)}
        onClearPress={() => {
          input.setValue('');
          input.setFocused(true);
          onChangeText?.('');
        }}
      />
    </Row>
  );
}

const styles = {
  bar: Style({ g: 12, px: 16, h: ThemeDefaults.Size.HeaderHeight }),
  box: Style({ h: 42, py: 8, b: 0, bgColor: Color.Grayscale_1 }),
};
