/*
 * Lists the name card designs from the screen's parameters as radio buttons and leads on to the
 * application form with the picked one. A press on a row only stores that item in local state; the
 * button then runs `complete`, which hands `closeAndAnswer` the step that opens the form. The
 * sheet sends nothing itself: the filled item comes back from the form and is passed on to the
 * caller's `onComplete`.
 */
import { useState } from 'react';

import { useAnswer, useAppNavigation, useCheckedParams } from '@/platform/navigation';
import type { SelectorItem } from '@/records/selection';
import { Color, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Row } from '@/ui/components/layout/Row';
import { ScrollView, Text } from '@/ui/components/native';
import { RadioButton } from '@/ui/components/selectors/RadioButton';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';

const { nameCard1, nameCard2 } = AppAssets.images.illustration;

/** The first design lies, the others stand. */
const Design = ({ code, name, selected }: SelectorItem) => (
  <Row style={[styles.design, selected && styles.chosen]}>
    <RadioButton selected={selected} />
    <Text style={styles.name}>{name}</Text>
    {code === 1 ? (
      <SizedImage source={nameCard1} width={140} height={80} />
    ) : (
      <SizedImage source={nameCard2} width={80} height={136} />
    )}
  </Row>
);

/** Lets a tutor choose the design of a name card before the form. */
export default function SelectNameCardBottomSheetModal() {
  const navigation = useAppNavigation();
  const { nameCardDetail, onComplete } = useCheckedParams<'SelectNameCardBottomSheetModal'>();
  const { closeAndAnswer } = useAnswer();
  // Undefined until the first press, so no design is preselected. The button reads `selected` from
  // this stored item and not from the list, so the container has to hand over the item already
  // marked as selected.
  const [choice, setChoice] = useState<SelectorItem<number>>();
  // Without a detail or its cards the list is empty: the sheet then has no rows and the button
  // stays disabled.
  const designs = nameCardDetail?.card ?? [];

  // The spreads copy the detail and its application, so what was already filled in stays and only
  // `namecardId` is replaced; the object in the parameters is not changed.
  const complete = () =>
    closeAndAnswer(() =>
      navigation.navigate('ApplyForNameCardFormPage', {
        nameCardDetail: {
          ...nameCardDetail,
          applyItem: { ...nameCardDetail?.applyItem, namecardId: choice?.code },
        },
        onComplete: (item) => onComplete?.(item),
      }),
    );
  // The height follows the number of designs: two give 192 * 2 + 124 = 508.
  return (
    <BottomSheet bodyHeight={192 * designs.length + 124} contentContainerStyle={styles.sheet}>
      <Text role="heading" aria-level={1} style={styles.title}>
        신청하실 명함을 선택하세요
      </Text>
      <ScrollView>
        <RadioButtonContainer
          items={designs.map(({ id, title }) => ({
            code: id,
            name: title,
            selected: id === choice?.code,
          }))}
          itemProvider={Design}
          itemContainerStyle={styles.designs}
          onItemSelected={setChoice}
        />
      </ScrollView>
      <TextButton
        title="선택 완료"
        disabled={!choice?.selected}
        style={styles.button}
        onPress={complete}
      />
    </BottomSheet>
  );
}

const styles = {
  sheet: Style({ px: 16 }),
  title: Style({ t: 'h2-m', tx: 'center', mb: 16, tColor: Color.Grayscale_9 }),
  designs: Style({ g: 12 }),
  design: Style({ p: 16, g: 12, b: 1, r: Radius.md, bgColor: Color.White }),
  chosen: { borderColor: Color.ZuzodiRizuz_L1, backgroundColor: Color.ZuzodiRizuz_L3 },
  name: Style({ layout: ['fit'], t: 'b1-m', tColor: Color.Grayscale_8 }),
  button: Style({ py: 12 }),
};
