/*
 * Offers the kinds of ranking as a line of chips and reports a choice through onChoose; the parent
 * keeps the chosen type. Readers who are not tutors also get a band above the chips that opens the
 * ranking rules in a web page.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { SelectorItem } from '@/records/selection';
import { settings } from '@/settings';
import { Color, Style } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import { LinkBand } from '@/ui/components/search/LinkBand';
import { ChipLine } from '@/ui/components/selectors/ChipLine';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import { OpenCommonWebviewPage } from '@/ui/components/web/openers';

/**
 * TutorRankingTab puts the code into its query key and sends it with the request, so a renamed
 * code changes what the server is asked for.
 */
export type TutorRankingType =
  'matching_month' | 'matching_all' | 'review' | 'community_all' | 'community_month';

/**
 * The first entry has no code, so choosing it calls onChoose with undefined. It starts out
 * selected, which must match the parent's first state.
 */
const types: SelectorItem<TutorRankingType>[] = [
  { name: '전체', selected: true },
  { code: 'matching_month', name: '최근성사' },
  { code: 'matching_all', name: '과외성사' },
  { code: 'review', name: '후기' },
  { code: 'community_all', name: '누적활동' },
  { code: 'community_month', name: '월간멘토링' },
];

interface Props {
  isTutor: boolean;
  onChoose: (type?: TutorRankingType) => void;
}

/** Which ranking shows; for students and parents also what rankings are about. */
export const RankingTypes = ({ isTutor, onChoose }: Props) => (
  <Column style={styles.top}>
    {!isTutor && <GuideRow />}
    <ChipLine style={styles.scroll}>
      <RadioButtonContainer
        items={types}
        itemProvider={TypeChip}
        itemContainerStyle={styles.chips}
        onItemSelected={({ code }) => onChoose(code)}
      />
    </ChipLine>
  </Column>
);

/**
 * A component of its own, so the navigation hook runs only where the band is shown.
 */
function GuideRow() {
  const navigation = useAppNavigation();
  return (
    <LinkBand
      title="벨모과외 랭킹 안내"
      onPress={() =>
        OpenCommonWebviewPage(navigation, {
          title: '벨모과외 랭킹 안내',
          uri: settings.guides.rankingRules,
        })
      }
    />
  );
}

/**
 * The chosen style comes last and so overrides the colours of the plain chip.
 */
const TypeChip = ({ name, selected }: SelectorItem) => (
  <Text style={[styles.chip, selected && styles.chosen]}>{name}</Text>
);

const styles = {
  top: Style({ bgColor: Color.White }),
  scroll: { flexGrow: 0 },
  chips: Style({ layout: ['row'], g: 8, p: 12 }),
  chip: Style({
    t: 'c1-r',
    px: 12,
    py: 7,
    r: 8,
    bgColor: Color.Grayscale_1,
    tColor: Color.Grayscale_7,
  }),
  chosen: Style({ bgColor: Color.ZuzodiRizuz_L2, tColor: Color.ZuzodiRizuz_D1 }),
};
