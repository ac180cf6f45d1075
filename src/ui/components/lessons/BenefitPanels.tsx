/*
 * Draws the panels that tell a tutor what a class brings: ranking points, membership points, a
 * career entry and cash. Each is a `BenefitPanel` with its own picture, title and body, and
 * `BenefitPanels` stacks them. The rank and level panels hand their props on to `Points`, while
 * the career and cash panels have a button that calls the caller's `onPress`. Points and amounts
 * come in as ready text, so nothing is calculated here.
 */
import type { ComponentProps, ReactNode } from 'react';

import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { Box } from '@/ui/components/layout/Box';
import { Column } from '@/ui/components/layout/Column';
import { Panel, PanelText } from '@/ui/components/layout/Panel';
import { Text } from '@/ui/components/native';
import { HighlightText } from '@/ui/components/text/HighlightText';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';

const { _60: pictures } = AppAssets.images.illustration;

/** What a tutor gains by a class, one below the other. */
export const BenefitPanels = ({ children }: { children: ReactNode }) => (
  <Column style={styles.panels}>{children}</Column>
);

/**
 * `style` is left out of the props and set after the spread, so all panels keep the same look
 * inside the stack.
 */
export const BenefitPanel = (props: Omit<ComponentProps<typeof Panel>, 'style'>) => (
  <Panel {...props} style={styles.panel} />
);

interface PointsProps {
  label: string;
  /**
   * Text rather than a number, so that a value such as '12 + a' can stand here.
   */
  points: string;
  /** The points stand below their label. */
  isStacked?: boolean;
}

const Points = ({ label, points, isStacked }: PointsProps) => (
  <Box style={styles.box}>
    {isStacked ? (
      <Column style={styles.stack}>
        <Text style={styles.text}>{label}</Text>
        <Text style={styles.stackedPoints}>{points}</Text>
      </Column>
    ) : (
      <LabeledValueText label={label} childrenStyle={styles.points}>
        {points}
      </LabeledValueText>
    )}
  </Box>
);

export const RankPanel = (props: PointsProps) => (
  <BenefitPanel image={pictures.trophyup} title="선생님 랭킹 점수">
    <PanelText>{'선생님 랭킹이 상승하면\n선생님 목록의 상위에 노출될 확률이 높아져요!'}</PanelText>
    <Points {...props} />
  </BenefitPanel>
);

interface LevelProps extends PointsProps {
  image?: ComponentProps<typeof Panel>['image'];
}

/**
 * The diamond is used only when `image` is undefined; a picture from the caller replaces it, and
 * the remaining props go to `Points` without it.
 */
export const LevelPanel = ({ image = pictures.diamond, ...props }: LevelProps) => (
  <BenefitPanel image={image} title="벨모과외 멤버십 점수">
    <PanelText>{'벨모과외 멤버십 레벨이 오르면\n다양한 멤버십 혜택을 받으실 수 있어요.'}</PanelText>
    <Points {...props} />
  </BenefitPanel>
);

export const CareerPanel = ({ onPress }: { onPress: () => void }) => (
  <BenefitPanel
    image={pictures.careercard}
    title="벨모과외 경력 업데이트"
    button={{ title: '내 경력 관리 바로가기', onPress }}
  >
    <PanelText>
      {
        '안심결제 수업 경력은 수업 진행 기간이 노출됩니다. \n수업이 오래 지속된 이유를 작성하고\n내 수업의 강점을 어필해보세요.'
      }
    </PanelText>
  </BenefitPanel>
);

interface CashProps {
  image?: ComponentProps<typeof Panel>['image'];
  /**
   * The whole sentence. `cash` is handed over beside it as the part to highlight, so both must
   * write the amount in the same way.
   */
  text: string;
  /** The part of the text that names the amount. */
  cash: string;
  onPress: () => void;
}

export const CashPanel = ({ image = pictures.bookcash, text, cash, onPress }: CashProps) => (
  <BenefitPanel
    image={image}
    title="학습자료실 캐시 5% 적립"
    button={{ title: '학습자료 찾기 바로가기', onPress }}
  >
    <HighlightText
      text={text}
      highlight={cash}
      style={styles.text}
      hightlihgtStyle={styles.cash}
      numberOfLines={7}
    />
  </BenefitPanel>
);

const styles = {
  panels: Style({ g: 8, bgColor: Color.Grayscale_1 }),
  panel: Style({ px: 16, py: 32, r: 0, bgColor: Color.White }),
  box: Style({ self: 'stretch' }),
  stack: Style({ item: 'center', g: 4 }),
  stackedPoints: Style({ t: 'h3-b', tColor: Color.ZuzodiRizuz_D1 }),
  points: { color: Color.ZuzodiRizuz_D1 },
  text: Style({ t: 'b2-r', tx: 'center', tColor: Color.Grayscale_6 }),
  cash: Style({ t: 'b2-m', tColor: Color.ZuzodiRizuz_D1 }),
};
