/*
 * Lists the kind of lessons, the subjects and the dates of a class, and adds a block about its
 * outcome where one is called for. Whether that block appears is decided by the rules in
 * classDetail, not here.
 */
import { settings } from '@/settings';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { EscrowLessonTypeLabel } from '@/ui/components/labels/EscrowLessonTypeLabel';
import { Section } from '@/ui/components/layout/Section';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import { Parser } from '@/utils/Parser';
import { Utility } from '@/utils/Utility';

import { classPeriod, isShortTermNoteShown, isTrialResultAsked } from '../classDetail';
import { Outcome } from './Outcome';
import { TrialOutcome } from './TrialOutcome';
import type { ClassPart } from './types';

/** What kind of lessons these are, and what has become of them. */
export function ClassFacts(part: ClassPart) {
  // The whole `part` is kept beside the fields taken from it, because TrialOutcome gets all of it.
  const { class_, journals, isTutor } = part;
  // The two outcome blocks have separate conditions, and both take the viewer's role. Just the
  // trial one also looks at the journals. The short-term block reports nothing by itself: its
  // button opens the customer centre, where the parent or tutor tells the result.
  return (
    <Section title="수업정보">
      <LabeledValueText label="과외 유형">
        <EscrowLessonTypeLabel lessonType={class_.lessonType} />
      </LabeledValueText>
      <LabeledValueText label="수업 과목">{Parser.joinNames(class_.subjects)}</LabeledValueText>
      <LabeledValueText label="수업일">{classPeriod(class_)}</LabeledValueText>
      {isTrialResultAsked(class_, journals, { isTutor }) && <TrialOutcome {...part} />}
      {isShortTermNoteShown(class_, { isTutor }) && (
        <Outcome
          lessonType="short_term"
          text="정규수업으로 전환된 경우 아래 버튼을 눌러 벨모과외 고객센터에 성사 여부를 알려주세요!"
        >
          <TextButton
            title="정규수업으로 이어졌어요!"
            onPress={() => Utility.OpenURL(settings.customerCentre)}
          />
        </Outcome>
      )}
    </Section>
  );
}
