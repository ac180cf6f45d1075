/*
 * Shows the tutor's minimum lesson pay and the notes on it, and opens the pay form from either the
 * header or the rows. The rows read the class information directly, while the form starts from
 * what useWritten makes of it. What the form reports is saved at once, and nothing is kept here.
 */
import { useAppNavigation } from '@/platform/navigation';
import { saveClassInfo } from '@/state/changes/tutors';
import { useSystemCode } from '@/state/codes';
import { Style } from '@/theme';
import { FormHeader } from '@/ui/components/forms/FormHeader';
import { Column } from '@/ui/components/layout/Column';
import { Section } from '@/ui/components/layout/Section';
import { Fact } from '@/ui/components/text/Fact';

import { useClassInfo, useWritten } from '../shared/introduction';

export function PaySection() {
  const navigation = useAppNavigation();
  const { lessonPayPrices } = useSystemCode();
  const classInfo = useClassInfo();
  const written = useWritten(classInfo);
  const { minPayPrice, payDescription } = classInfo;
  // The class information holds just the id of a price, so its name comes from the code table. An
  // id the table lacks leaves the row without text.
  const price = lessonPayPrices.find(({ id }) => id === minPayPrice);

  const edit = () =>
    navigation.navigate('LessonPayPriceFormPage', {
      initialValue: { minPayPrice: written.minPayPrice, payDescription: written.payDescription },
      onComplete: (value) => void saveClassInfo(value, classInfo),
    });
  return (
    <Section>
      <FormHeader label="수업료 기준" isRequired onEditPress={edit} />
      <Column style={styles.rows} onPress={edit}>
        <Fact label="최소 수업료" placeholder={minPayPrice ? '' : '미입력'}>
          {price?.name}
        </Fact>
        <Fact label="자세한 기준" placeholder="조건별 시급으로 입력해주세요">
          {payDescription}
        </Fact>
      </Column>
    </Section>
  );
}

const styles = { rows: Style({ g: 8 }) };
