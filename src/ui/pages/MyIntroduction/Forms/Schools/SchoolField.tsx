/*
 * Shows one school with a button that searches while no school is named and removes the school
 * once one is. It keeps no state: each change goes to the parent, whose form passes the new school
 * back in.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { TutorSchool } from '@/records/tutor';
import { useSystemCode } from '@/state/codes';
import { TextWithButton } from '@/ui/components/buttons/TextWithButton';
import { quiet } from '@/ui/components/buttons/looks';
import { useOpenWithCodes } from '@/ui/components/loaders/useOpenWithCodes';

import { Field } from '../shared/Field';
import { ToggleSwitchBox } from '../shared/ToggleSwitchBox';
import { foundSchool, noSchool } from './schoolForm';

interface Props {
  type: 'middleschool' | 'highschool';
  school?: TutorSchool;
  /** Missing, the school is open to students and parents. */
  isOpen?: boolean;
  onChange: (school: TutorSchool) => void;
  /**
   * Receives openness, the opposite of what the switch shows.
   */
  onOpenChange: (isOpen: boolean) => void;
}

const titles = { middleschool: '중학교', highschool: '고등학교' };

/** One school, with a button that finds it or takes it away. */
export function SchoolField({ type, school, isOpen = true, onChange, onOpenChange }: Props) {
  const navigation = useAppNavigation();
  const { middleschools, highschools } = useSystemCode();
  const title = titles[type];
  const search = useOpenWithCodes(() => {
    // The list must fit the type, because the chosen id is looked up in it; in the wrong list it
    // could miss or hit another school.
    const schools = type === 'highschool' ? highschools : middleschools;
    navigation.navigate('SearchSchoolPage', {
      type,
      needNotInList: true,
      onComplete: (chosen) => onChange(foundSchool(schools, chosen)),
    });
  });
  // The name decides, not the object: after a removal the school is still there with id -1 and an
  // empty name, and the button searches again.
  const press = () => (school?.name ? onChange(noSchool) : search());
  const look = school?.name ? { buttonText: '학교삭제', ...quiet } : { buttonText: '학교검색' };
  return (
    <Field title={title}>
      <TextWithButton placeholder={`${title} 검색`} {...look} onButtonPress={press}>
        {school?.name}
      </TextWithButton>
      {!!school?.name && (
        <ToggleSwitchBox isActive={!isOpen} onChange={(isPrivate) => onOpenChange(!isPrivate)} />
      )}
    </Field>
  );
}
