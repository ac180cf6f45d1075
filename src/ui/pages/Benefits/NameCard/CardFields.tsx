/*
 * Draws the inputs for the card and the delivery address, without any state of its own for their
 * values. Each input gets its value and error by name through `field`, and a change goes up as an
 * object with that one key, for the owner to merge. Hints stand between the inputs they belong to.
 */
import type { NameCardApplyItem } from '@/records/membership';
import { Color, Style } from '@/theme';
import { LabeledTextInputBox } from '@/ui/components/forms/LabeledTextInputBox';
import { Box } from '@/ui/components/layout/Box';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import { DotText } from '@/ui/components/text/DotText';
import { Parser } from '@/utils/Parser';

import { type errorsOf, formatPhoneNumber } from './cardForm';
import { useLateScroll } from './useLateScroll';

/**
 * One name for the placeholder and the advice below it, so that the two show the same way of
 * writing.
 */
const SAMPLE = 'Kim Haneul';

interface Props {
  item: NameCardApplyItem;
  /**
   * Taken from what `errorsOf` returns, so its keys are also the names that `field` accepts: a
   * misspelt name does not compile.
   */
  errors: ReturnType<typeof errorsOf>;
  onChange: (changes: NameCardApplyItem) => void;
}

/** What stands on the card, and where it is sent. */
export function CardFields({ item, errors, onChange }: Props) {
  // Goes to the address alone, the one input here with several lines.
  const lateScroll = useLateScroll();
  // Has to be spread before the other props, since those override it: the phone and email inputs
  // replace the default keyboard with their own. `as const` keeps 'default' a literal; as a plain
  // string it would not fit a prop that takes certain names only.
  const field = (name: keyof typeof errors) => ({
    isCol: true,
    value: item[name],
    isError: errors[name],
    keyboardType: 'default' as const,
    // The computed key makes typing "a" into the email give `{ email: 'a' }`. The other fields are
    // left out, so the owner must merge and not replace.
    onChangeText: (text: string) => onChange({ [name]: text }),
  });
  return (
    <>
      <LabeledTextInputBox
        {...field('nameKorea')}
        labelText="한글 이름"
        placeholder="한글 이름을 입력해주세요"
      />
      <LabeledTextInputBox
        {...field('nameEnglish')}
        labelText="영문 이름"
        placeholder={`예시: ${SAMPLE}`}
      />
      <Box title="꼭 확인해주세요">
        <DotText>
          {Parser.unbroken(
            `${SAMPLE}처럼 대문자와 소문자를 함께 적어주시는 것을 추천드려요. 명함이 더 예쁘게 완성됩니다.`,
          )}
        </DotText>
      </Box>
      <LabeledTextInputBox
        {...field('phoneNumber')}
        labelText="휴대폰 번호"
        placeholder="숫자만 입력해주세요"
        keyboardType="number-pad"
        format={formatPhoneNumber}
      />
      <Text style={styles.note}>
        {Parser.unbroken(
          '안심번호로 기재를 원하시는 분들은 안심번호를 적어주세요. (단, 안심번호는 변경할 수 있는 만큼 신중히 고민해서 기입해주세요!)',
        )}
      </Text>
      <LabeledTextInputBox
        {...field('email')}
        labelText="이메일 주소"
        placeholder="예시: haneul@example.com"
        keyboardType="email-address"
        textInputProps={{ autoCapitalize: 'none', autoCorrect: false }}
      />
      <Column style={styles.address}>
        <LabeledTextInputBox
          {...field('address')}
          labelText="배송지"
          placeholder="예시 : 서울특별시 강남구 벨모과외로 24-1, 과외아파트 102동 309호"
          multiline
          textInputProps={lateScroll}
        />
        <Text style={styles.caption}>
          {Parser.unbroken('도로명 주소로 동, 호수 등까지 정확하게 입력해주세요.')}
        </Text>
      </Column>
    </>
  );
}

/**
 * The negative margin pulls the note up to the phone number it explains: of the gap of 24 in the
 * form, 12 remain.
 */
const styles = {
  note: Style({ t: 'b2-r', mt: -12, tColor: Color.Grayscale_6 }),
  address: Style({ g: 8 }),
  caption: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
};
