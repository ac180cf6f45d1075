import type { AppNavigation } from '@/platform/navigation';
import type { EscrowClass } from '@/records/escrow';
import type { LessonMatching } from '@/records/matching';

const toClass = (deal: LessonMatching): EscrowClass => {
  const { class_, subjects, lessonType, offerId, offer } = deal;
  const { title, subjects: wanted, paymentMethod } = offer?.request ?? {};
  const id = offer?.id ?? offerId;
  return {
    ...class_,
    title: class_?.title || title,
    subjects: subjects ?? class_?.subjects ?? wanted,
    lessonType: lessonType ?? class_?.lessonType,
    matching: deal,
    offer: id === undefined ? undefined : { paymentMethod, ...offer, id },
  };
};

export interface ChoiceTexts {
  description?: string;
  /** The deals are of one room, and have much in common. */
  fromChat?: boolean;
}

/** Goes on with the deal, or with the one of several that the member chooses. */
export function chooseDeal(
  navigation: AppNavigation,
  deals: readonly LessonMatching[],
  onChosen: (deal: LessonMatching) => void,
  { description, fromChat = false }: ChoiceTexts = {},
): void {
  if (deals.length < 2) return deals.forEach(onChosen);
  navigation.navigate('SelectLessonClassModal', {
    classes: deals.map(toClass),
    title: '어떤 수업에 대한 후기를 남길까요?',
    description,
    buttonName: '후기 남기기',
    fromTutorDetail: true,
    fromChat,
    onComplete: ({ matching }) => matching && onChosen(matching),
  });
}
