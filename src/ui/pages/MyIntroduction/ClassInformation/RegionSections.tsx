/*
 * Draws two linked choices: the regions where the tutor teaches in person, and the priority
 * regions picked from among them. A change of the first is saved together with the second cut down
 * to fit, and a tutor without priority regions is then invited to choose some. Choosing them opens
 * a page of its own, whose answer is saved directly. A folding explanation closes the section.
 */
import { useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { TutorRegion } from '@/records/tutor';
import { needsRegions } from '@/rules/tutor';
import { saveClassInfo } from '@/state/changes/tutors';
import { Color, Style } from '@/theme';
import { EditableText } from '@/ui/components/forms/EditableText';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Divider } from '@/ui/components/labels/Divider';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { Parser } from '@/utils/Parser';

import { useClassInfo } from '../shared/introduction';
import { LessonAddressForm } from './fieldForms';
import { inviteToPromotion } from './inviteToPromotion';
import { cityCountOf, priorityWithin } from './priorityRegions';

const MESSAGE_TIME = 1000;
const none: TutorRegion[] = [];

/** Elsewhere a state without cities means all of it; here it means none. */
const withCities = (regions: readonly TutorRegion[]) =>
  regions.filter(({ cities }) => cities?.length);

/**
 * The toast is optional: without showToast the message that comes with a save is dropped silently.
 */
export function RegionSections({ showToast }: { showToast?: ShowToast }) {
  const navigation = useAppNavigation();
  const classInfo = useClassInfo();
  const { addresses = none, priorityAddresses = none } = classInfo;
  // States without cities are taken out before the conversion, as the text would otherwise name
  // them as whole states. An empty caption brings up the placeholder and unfolds the explanation.
  const priorityCaption = Parser.convertRegionsToString(withCities(priorityAddresses));

  // Takes the regions as an argument because the invitation comes right after a save, when this
  // render still holds the old addresses. From there it starts with nothing chosen; the edit
  // button passes the stored priority regions.
  const choosePriority = (among: readonly TutorRegion[], initialValue?: readonly TutorRegion[]) =>
    navigation.navigate('SelectMultipleCityForPriorityPage', {
      title: '우선 홍보지역 선택',
      initialValue,
      targetAddresses: among,
      // The page may answer with states whose cities were all taken away again; these are dropped
      // before saving.
      onComplete: (regions) => void saveClassInfo({ priorityAddresses: withCities(regions) }),
    });

  const change = async (regions: TutorRegion[]) => {
    // Counts cities, not entries, so a list of states without cities is treated as no priority at
    // all and leads to the invitation.
    const hasPriority = cityCountOf(priorityAddresses) > 0;
    // Both lists go into one save, so the stored priority does not point outside the new regions.
    // With priority cities 1 and 2 of a state and new regions 2 and 3, city 2 stays. Without a
    // priority the field is left out altogether.
    const next = {
      addresses: regions,
      ...(hasPriority && { priorityAddresses: priorityWithin(priorityAddresses, regions) }),
    };
    const { isSuccess, systemMessage } = await saveClassInfo(next, classInfo);
    if (!isSuccess) return;
    if (hasPriority) {
      if (systemMessage) showToast?.(systemMessage, MESSAGE_TIME);
    } else if (regions.length && navigation.isFocused()) {
      // A late answer does not interrupt what the tutor does by then.
      inviteToPromotion(navigation, () => choosePriority(regions));
    }
  };

  return (
    <>
      <LessonAddressForm
        isRequired={needsRegions(classInfo)}
        value={addresses}
        style={{}}
        onValueChanged={(regions) => void change(regions)}
      />
      <Section>
        <EditableText
          label="우선 홍보지역"
          placeholder="대면과외 가능 지역 중 먼저 홍보하고 싶은 지역을 선택해주세요."
          value={priorityCaption}
          onEditPress={() => choosePriority(addresses, priorityAddresses)}
        />
        <Divider width="100%" color={Color.Grayscale_2} style={styles.line} />
        <Explanation key={priorityCaption} isOpen={!priorityCaption} />
      </Section>
    </>
  );
}

/**
 * The prop is just the starting state. The parent uses the caption as key, so a changed caption
 * mounts this anew and folds or unfolds it, while other renders leave alone what the tutor
 * pressed.
 */
function Explanation({ isOpen: isOpenAtFirst }: { isOpen: boolean }) {
  const [isOpen, setOpen] = useState(isOpenAtFirst);
  const tColor = isOpen ? Color.ZuzodiRizuz_D1 : Color.Grayscale_7;
  return (
    <>
      <Row aria-expanded={isOpen} style={styles.question} onPress={() => setOpen(!isOpen)}>
        <Text style={Style({ layout: ['fit'], t: 'b2-r', tColor })}>
          우선 홍보지역을 선택하면 어떤 점이 좋나요?
        </Text>
        <VectorIcon name={isOpen ? 'chevron-up' : 'chevron-down'} size={18} color={tColor} />
      </Row>
      {isOpen && (
        <Text style={styles.answer}>
          {`우선 홍보지역으로 선택하신 지역의 선생님 목록에서는 해당 지역을 우선 홍보지역으로 선택하지 않은 선생님보다 내 소개서가 먼저 노출됩니다.

해당 정책은 랭킹 최상위권 선생님들이 과외 가능 지역을 넓게 설정(EX. 서울 전체)했을 때 대부분 지역의 선생님 목록 최상단에 노출되거나, 타 과목 대비 수요가 많은 초,중,고 주요과목의 경우 특정 선생님들에게 과외문의가 너무 많이 집중되어 학생들이 수업 대기를 해야하는 등의 상황들을 보완하고자 마련된 만큼 국어, 영어, 수학 관련 과목에서만 적용됩니다.\u00a0`}
        </Text>
      )}
    </>
  );
}

const styles = {
  line: Style({ my: 4 }),
  question: Style({ g: 8 }),
  answer: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
};
