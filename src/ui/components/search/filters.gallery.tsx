/*
 * Shows the parts of a filter bar and its footer in the gallery, in several states. `Bar` keeps
 * the state that these parts leave to their caller, so the search button, the view mode and the
 * keyword field respond, while the filters themselves do nothing.
 */
import { useState } from 'react';

import { Style } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { SearchButton, ViewModeButton } from './BarButtons';
import { FilterButtonFooter } from './FilterButtonFooter';
import { FilterButton, FilterSelector } from './FilterSelector';
import { KeywordForm } from './KeywordForm';

const nothing = () => {};

function Bar() {
  // The form is mounted only while this is true. Closing it forgets whether the keyword was
  // searched, but the keyword stays, as it is held here.
  const [isOpened, setOpened] = useState(false);
  const [isGridView, setGridView] = useState(false);
  // Starts with a text so that the form opens with the cross instead of the magnifier.
  const [keyword, setKeyword] = useState('수학');
  return (
    <Column style={Style({ g: 8 })}>
      <Row>
        <SearchButton isOpened={isOpened} onPress={() => setOpened(!isOpened)} />
        <FilterSelector name="필터" icon="options-outline" onPress={nothing} />
        <FilterButton name="과목" selected onPress={nothing} />
        <FilterButton name="지역" disabled onPress={nothing} />
        <ViewModeButton isGridView={isGridView} onPress={() => setGridView(!isGridView)} />
      </Row>
      {isOpened && (
        <KeywordForm
          keyword={keyword}
          onChangeText={setKeyword}
          onSearchPress={nothing}
          onClearPress={() => setKeyword('')}
        />
      )}
    </Column>
  );
}

export default {
  title: '필터',
  items: [
    { name: '필터 줄', render: Bar },
    {
      name: 'FilterButtonFooter',
      // The first has a reset button because it gets `onReset`; the second shows the footer
      // without one, and disabled.
      render: () => (
        <Column>
          <FilterButtonFooter title="선택 완료" onPress={nothing} onReset={nothing} />
          <FilterButtonFooter title="선택 완료" disabled onPress={nothing} />
        </Column>
      ),
    },
  ],
} satisfies GallerySection as GallerySection;
