/*
 * Holds the extra conditions of a request while they are edited and lays out the sections that
 * edit them. Each section gets the same pair, the current record and `change`, and hands back only
 * the fields it touched, so the one record here is what all of them draw from. The grade from the
 * screen parameters decides whether school and grade sections are shown or a single line for the
 * level. Nothing is sent until the header action passes the whole record to `save`.
 */
import { useScreenParams, useWritten } from '@/platform/navigation';
import type { LessonRequestExtraProfile } from '@/records/request';
import { Color, Style } from '@/theme';
import { useLeaveQuestion } from '@/ui/components/dialogs/useLeaveQuestion';
import { FormSection } from '@/ui/components/forms/FormSection';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { ExtraPhotos } from './ExtraPhotos';
import { PersonalitySection } from './PersonalitySection';
import { PlaceSection } from './PlaceSection';
import { goesToSchool } from './rules';
import { GradeSection, SchoolSections } from './StudentSections';
import { TextSection } from './TextSection';
import { useSaveExtraProfile } from './useSaveExtraProfile';

/** What each section gets: the record, and a way to change its own fields. */
export interface SectionProps {
  profile: LessonRequestExtraProfile;
  /**
   * Merges one level deep: a field that is a list or an object is replaced whole, so a section
   * must pass the complete new value.
   */
  change: (fields: Partial<LessonRequestExtraProfile>) => void;
}

export function ExtraProfileForm({ stored }: { stored: LessonRequestExtraProfile }) {
  const { lessonGradeId } = useScreenParams<'LessonRequestDetailFormPage'>();
  // Both start as the stored record, but edits go to `profile` alone. `opened` has to stay as it
  // was, because the save hands both to `withOwnChanges` along with the record it has just
  // fetched.
  const [{ opened, profile }, setForm] = useWritten('form', () => ({
    opened: stored,
    profile: stored,
  }));
  const { toast, showToast } = usePageToast();
  // The check before saving reports through this toast. A school name without a region, for
  // example, shows a message and sends nothing.
  const save = useSaveExtraProfile(opened, showToast);
  useLeaveQuestion({
    title: '공고 등록 화면을 나갈까요?',
  });

  // Works from the latest form rather than the one of this render, so two changes made before the
  // next render both last.
  const change: SectionProps['change'] = (fields) =>
    setForm((form) => ({ ...form, profile: { ...form.profile, ...fields } }));
  const section = { profile, change };
  return (
    <PageView
      title="상세 조건"
      withKeyboard
      toast={toast}
      toastPosition={{ b: 60 }}
      style={styles.page}
    >
      <HeaderAction onPress={() => save(profile)} />
      <ScrollView contentContainerStyle={styles.sections} keyboardDismissMode="on-drag">
        {goesToSchool(lessonGradeId) ? (
          <>
            <SchoolSections {...section} />
            <GradeSection {...section} />
          </>
        ) : (
          <TextSection
            {...section}
            field="tuteeLevel"
            title="최근 성적 등 학생의 레벨(실력)"
            placeholder="현재 레벨 또는 실력 (예: 토익 600점, 영유 1년차 등)"
          />
        )}
        <PlaceSection {...section} />
        <PersonalitySection {...section} showToast={showToast} />
        <TextSection
          {...section}
          field="reason"
          title="과외를 받고 싶은 이유 (목표)"
          placeholder="예: 중간고사 대비, 수능 대비, 수행평가 대비 등"
        />
        <FormSection title="추가 첨부 사진" style={styles.photos}>
          <Text style={styles.advice}>
            공부하는 교재, 프로필 사진 등 실제 학생/학부모 회원이라는 것을 알아볼 수 있는 사진을
            첨부해 주시면 더 좋은 선생님과 만날 확률이 더 높아져요.
          </Text>
          <ExtraPhotos {...section} />
        </FormSection>
      </ScrollView>
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0, bgColor: Color.Grayscale_1 }),
  sections: Style({ g: 8, pb: 24 }),
  photos: Style({ g: 16 }),
  advice: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
};
