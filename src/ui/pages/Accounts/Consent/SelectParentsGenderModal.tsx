/*
 * Asks whether the parent signing up is the mother or the father and hands the gender to the
 * opener. A tap on a picture, or on the skip button that iOS alone gets, runs through the same
 * complete function. There is no state and no confirm button.
 */
import { Platform, View } from 'react-native';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { SelectorItem } from '@/records/selection';
import type { Gender } from '@/records/user';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { SelectorContainer } from '@/ui/components/selectors/SelectorContainer';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';

const pictures = AppAssets.images.illustration._100;
/**
 * The code is the answer handed over and also picks the picture; the name is just the text shown.
 */
const parents: SelectorItem<Gender>[] = [
  { code: 'F', name: '엄마' },
  { code: 'M', name: '아빠' },
];

/**
 * The radio icon is drawn as off in every case, since the sheet goes away with the tap that would
 * turn it on.
 */
const Parent = ({ code, name }: SelectorItem<Gender>) => (
  <View style={Layout.itemCenter}>
    <SizedImage source={code === 'F' ? pictures.mom : pictures.dad} size={100} />
    <Row style={styles.choice}>
      <VectorIcon name="radio-off" color={Color.Grayscale_4} />
      <Text style={styles.name}>{name}</Text>
    </Row>
  </View>
);

/** A tap answers at once: nothing can be chosen and left standing. */
export default function SelectParentsGenderModal() {
  const { onComplete } = useCheckedParams<'SelectParentsGenderModal'>();
  const { closeAndAnswerLater } = useAnswer();
  // The callback from SelectSignupAccountTypePage navigates to the signup form, so it is left to
  // closeAndAnswerLater and not called here while the sheet is still open. A skip calls complete
  // without an argument, so the opener has to accept an undefined gender.
  const complete = (gender?: Gender) => closeAndAnswerLater(() => onComplete?.(gender));

  return (
    <BottomSheet title="학부모님의 성별을 알려주세요" backButtonEnabled={false}>
      <SelectorContainer
        items={parents}
        itemRole="radio"
        itemProvider={Parent}
        itemContainerStyle={styles.list}
        itemWrapperStyle={styles.item}
        onItemSelected={({ code }) => complete(code)}
      />
      {Platform.OS === 'ios' && (
        <TextButton
          title="건너뛰기"
          buttonColor={Color.White}
          textColor={Color.Grayscale_6}
          onPress={() => complete()}
        />
      )}
    </BottomSheet>
  );
}

const styles = {
  list: Style({ layout: ['row'], px: 16, pt: 24, pb: 16 }),
  item: Style({ layout: ['fit'], py: 8 }),
  choice: Style({ g: 6, mt: 12 }),
  name: Style({ t: 'h3-r', tColor: Color.Grayscale_8 }),
};
