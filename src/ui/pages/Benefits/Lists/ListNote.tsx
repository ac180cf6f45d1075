/*
 * Picks the words for one kind of list and draws them centred, with certain phrases in a colour of
 * their own.
 */
import { settings } from '@/settings';
import { Color, Style } from '@/theme';
import { Words } from '@/ui/components/guides/parts';

const { name } = settings.lectures;

/**
 * Each `marked` phrase repeats a piece of its `text` letter for letter, so change both together.
 * Events have no entry, and `about` therefore does not accept them.
 */
const notes = {
  content: {
    text: `대치동 교육법, 취미, 재테크 등 ${name}의 유료 강의를\n멤버십 레벨에 따라 제공해드려요!`,
    marked: [name],
  },
  cashback: {
    text: '벨모과외에서 과외를 구하면\n첫 달 과외비 0.5% 페이백은 물론\n학습자료실 유료 캐시까지 제공해드려요!',
    marked: ['첫 달 과외비 0.5% 페이백', '학습자료실 유료 캐시'],
  },
};

/** What a list is about, in a grey strip above it. */
export function ListNote({ about }: { about: keyof typeof notes }) {
  const { text, marked } = notes[about];
  return (
    <Words marked={marked} markColor={Color.ZuzodiRizuz_D1} style={style}>
      {text}
    </Words>
  );
}

const style = Style({
  t: 'b2-r',
  tx: 'center',
  p: 16,
  tColor: Color.Grayscale_6,
  bgColor: Color.Grayscale_1,
});
