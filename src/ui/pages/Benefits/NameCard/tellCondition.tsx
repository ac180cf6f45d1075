/*
 * Opens a dialog that explains why a card cannot be ordered at the moment, and how that can
 * change. `useNameCard` calls it instead of opening the form when the detail does not allow an
 * application or holds no design. The reasons and the condition come from `cardTexts`, shared with
 * the page's texts, and `activeTutors` is marked in them because `condition` contains that very
 * string.
 */
import type { AppNavigation } from '@/platform/navigation';
import { Color, Radius, Style } from '@/theme';
import { ShowConfirmDialog } from '@/ui/components/dialogs/ShowDialog';
import { Words } from '@/ui/components/guides/parts';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

import { activeTutors, condition, reasons } from './cardTexts';

/** Says to whom cards go, and how one comes to belong to them. */
export const tellCondition = (navigation: AppNavigation) =>
  ShowConfirmDialog(navigation, {
    title: '최근 3개월 내 적립한 멤버십 점수가 부족해요.',
    textColor: Color.Grayscale_8,
    body: (
      <Column style={styles.body}>
        <Words marked={[activeTutors]} markColor={Color.ZuzodiRizuz_D1} style={styles.text}>
          {`${reasons}\n${condition}`}
        </Words>
        <Text style={styles.box}>
          {Parser.unbroken(
            '현재는 멤버십 점수 조건으로 인해 신청이 어려우신 분들도, 추후 명함 신청 시점을 기준으로 최근 3개월 간 10만점을 적립하신다면 바로 신청하실 수 있습니다!',
          )}
        </Text>
      </Column>
    ),
  });

const styles = {
  body: Style({ mt: 12, g: 12 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
  box: Style({
    t: 'b2-r',
    p: 12,
    r: Radius.md,
    tColor: Color.Grayscale_7,
    bgColor: Color.Grayscale_1,
  }),
};
