import { useAppNavigation } from '@/platform/navigation';
import { Color, Layout, Style, ThemeDefaults } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { SearchForm } from '@/ui/components/text/SearchForm';
import { useInput } from '@/ui/components/forms/useInput';

/** Stands in the place of the header. */
export function SearchBar({ onSearch }: { onSearch: (text: string) => void }) {
  const { goBack } = useAppNavigation();
  const input = useInput('', { focused: true });
  return (
    <Row style={styles.bar}>
      <ThrottledPressable aria-label="뒤로가기" hitSlop={15} onPress={goBack}>
        <VectorIcon name="arrow-back" size={24} color={Color.Grayscale_8} />
      </ThrottledPressable>
      <SearchForm
        input={input}
        placeholder="출판사, 단원명, 시리즈명으로 검색"
        style={Layout.fit}
        containerStyle={styles.box}
        onSearchPress={() => input.value && onSearch(input.value)}
        onClearPress={() => {
          input.setValue('');
          input.setFocused(true);
        }}
      />
    </Row>
  );
}

const styles = {
  bar: Style({ g: 12, px: 16, h: ThemeDefaults.Size.HeaderHeight }),
  box: Style({ h: 42, py: 8, b: 0, bgColor: Color.Grayscale_1 }),
};
