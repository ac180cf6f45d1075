/*
 * Gallery entries for the button that leads to saved texts and for the card of one text, in its
 * folded and whole forms. The handlers are empty, so pressing a star leaves the card as it is.
 */
import type { SavedText } from '@/records/savedText';
import { Style } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { Column } from '../layout/Column';
import { SavedTextItem } from './SavedTextItem';
import { TakeTextButton } from './TakeTextButton';

const list = Style({ g: 8 });
/**
 * Keeps the button at its own width, where a column would stretch it.
 */
const left = Style({ item: 'start' });

/**
 * Four lines, more than the two a folded card shows. It has no title, so the two cards differ in
 * length and star.
 */
const letter: SavedText = {
  id: 1,
  text: '안녕하세요.\n개념을 학생의 말로 다시 설명하게 하는 수업을 합니다.\n오답은 그 주에 끝내고,\n학부모님께 매주 한 번 알려드립니다.',
  isStarred: true,
  createdAt: '2024-03-02 10:00:00',
};

export default {
  title: '저장된 글',
  items: [
    {
      name: 'TakeTextButton',
      render: () => (
        <Column style={left}>
          <TakeTextButton onPress={() => {}} />
        </Column>
      ),
    },
    {
      name: 'SavedTextItem',
      render: () => (
        <Column style={list}>
          <SavedTextItem text={letter} onPress={() => {}} onStarPress={() => {}} />
          <SavedTextItem
            isWhole
            text={{ ...letter, isStarred: false }}
            onPress={() => {}}
            onStarPress={() => {}}
          />
        </Column>
      ),
    },
  ],
} satisfies GallerySection as GallerySection;
