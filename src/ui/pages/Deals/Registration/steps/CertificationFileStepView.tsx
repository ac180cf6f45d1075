/*
 * Gathers up to three images that prove the tuition was paid, then lets the server's answer decide
 * where the tutor goes. Each change of the photos goes into the shared form and, through an
 * effect, into the copy that useWritten holds. Pressing the button saves the form first. The
 * stored form that comes back leads to the next step, to the issue of a virtual account or to a
 * toast.
 */
import { useEffect, useEffectEvent } from 'react';

import { useAppNavigation, useWritten } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import { PhotoTiles } from '@/ui/components/photos/PhotoTiles';
import { OpenVBankBottomSheet } from '@/ui/components/sheets/confirmOpeners';
import { DotText } from '@/ui/components/text/DotText';

import { useRegistrationForm } from '../formState';
import { RegistrationStep, type RegistrationStepProps } from '../RegistrationStep';
import { useVirtualAccount } from '../useVirtualAccount';
import { ExampleRecord } from './ExampleRecord';

const notes = [
  '수업료를 계좌이체로 받으신 경우 입금내역을 첨부해주세요.',
  '수업료를 현금으로 받으신 경우 현금의 사진을 찍어서 첨부해 주세요.',
  '올려주신 이미지는 벨모과외 담당자만 확인할 수 있으며, 안전하게 보호됩니다.',
];

export function CertificationFileStepView({
  step,
  stepSize,
  goNext,
  save,
  showToast,
}: RegistrationStepProps) {
  const navigation = useAppNavigation();
  const { form, change } = useRegistrationForm();
  const issueAccount = useVirtualAccount({ save, showToast });
  const { images, lessonFee = 0 } = form.matching;

  // The server has them with the next step only.
  const [written, keep] = useWritten('images', () => images);
  // Puts the held images back into the form once, on mount. The effect event lets that effect call
  // change without listing it as a dependency, so later edits are not overwritten by the value
  // held at the start.
  const takeBack = useEffectEvent(() => change({ images: written }));
  useEffect(() => takeBack(), []);
  useEffect(() => keep(images), [images, keep]);

  // The three outcomes are tested in a fixed order. A bank name means an account exists, so the
  // step moves on without issuing a second one. With no bank name and a needPayFee of 20000 the
  // sheet opens. With 0 or none there is nothing to charge, and the tutor is asked for the fee
  // again.
  const next = async () => {
    // Only the answer tells what is due.
    const stored = await save(form);
    // A save that was refused, or that ended the registration, gives nothing back, and the step
    // stays where it is.
    if (!stored) return;
    const { vbankName, needPayFee = 0 } = stored.matching;
    if (vbankName) goNext();
    else if (needPayFee > 0) OpenVBankBottomSheet(navigation, () => issueAccount(stored, goNext));
    else showToast('수업료를 다시 입력해주세요.');
  };

  return (
    <RegistrationStep
      step={step}
      stepSize={stepSize}
      title={'수업료를 증명할 수 있는\n이미지 자료를 첨부해 주세요'}
      description="이 단계부터는 수업료를 받으신 뒤에 진행해 주세요."
      descriptionColor={Color.ZuzodiRizuz_D1}
      button={{ disabled: !images?.length, onPress: next }}
    >
      <PhotoTiles
        photos={images ?? []}
        limitCount={3}
        newestFirst
        hidesFullTile
        docType="TUTORING_FEE_CERTIFICATE"
        onChange={(photos) => change({ images: photos })}
      />
      <Column style={styles.help}>
        <Text style={styles.label}>예시이미지</Text>
        <ExampleRecord amount={lessonFee} />
        <Text style={[styles.label, styles.next]}>유의사항</Text>
        {notes.map((note) => (
          <DotText key={note}>{note}</DotText>
        ))}
      </Column>
    </RegistrationStep>
  );
}

const styles = {
  help: Style({
    grow: 1,
    mt: 24,
    mx: -16,
    mb: -24,
    px: 16,
    py: 24,
    g: 8,
    bgColor: Color.Grayscale_1,
  }),
  label: Style({ t: 'b1-m', tColor: Color.Grayscale_8 }),
  next: { marginTop: 16 },
};
