/*
 * Shows the tutor's personalities as one line of joined names and lets the tutor choose them from
 * the system codes in a checkbox sheet. The sheet speaks of `code` where the records have `id`, so
 * the items are renamed on the way in and back again on the way out. A choice is saved at once.
 */
import { useAppNavigation } from '@/platform/navigation';
import { useSystemCode } from '@/state/codes';
import { useSaveTutorChanges } from '@/state/hooks/useSaveTutorChanges';
import { useLoginUser } from '@/state/session/useLoginUser';
import { EditableText } from '@/ui/components/forms/EditableText';
import { Section } from '@/ui/components/layout/Section';
import { useOpenWithCodes } from '@/ui/components/loaders/useOpenWithCodes';
import { ShowCheckBoxBottomSheet } from '@/ui/components/sheets/openers';
import { Parser } from '@/utils/Parser';

import { useIntroduction } from '../shared/introduction';

/**
 * The sheet's description and its message for too many choices spell this number out, so they have
 * to change with it.
 */
const MOST = 2;

export function PersonalitySection() {
  const navigation = useAppNavigation();
  const { personalities } = useSystemCode();
  const { user } = useLoginUser({ required: false });
  const { id: tutorId, listPersonality = [] } = useIntroduction();
  const save = useSaveTutorChanges(tutorId, user?.id);

  const choose = useOpenWithCodes(() =>
    ShowCheckBoxBottomSheet(navigation, {
      title: '성격',
      description: '최대 2개 선택',
      type: 'label-checkbox',
      items: personalities.map(({ id, name }) => ({ code: id, name })),
      selectedItemCodes: listPersonality.map(({ id }) => id),
      maxSize: MOST,
      overMaxSizeMessage: '2개 이하로 선택해주세요.',
      canReset: false,
      // Replaces the whole list with what the sheet hands over: `{ code: 3, name }` is saved as `{
      // id: 3, name }`.
      onItemSelected: (chosen) =>
        void save({ listPersonality: chosen.map(({ code, name }) => ({ id: code, name })) }),
    }),
  );
  return (
    <Section>
      <EditableText
        label="성격"
        placeholder="성격을 선택하세요."
        value={Parser.joinNames(listPersonality)}
        onEditPress={choose}
      />
    </Section>
  );
}
