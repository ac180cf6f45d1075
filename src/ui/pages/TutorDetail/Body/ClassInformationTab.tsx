/*
 * Shows what the tutor has written about the lessons, one section per topic, and leaves out the
 * topics without content. ClassInformationTab takes the tutor from useShownTutor and decides
 * between the sections and an empty view. Sections then prepares the values and hands them to
 * WrittenSection for plain text or to FilledSection for richer content.
 */
import type { ReactNode } from 'react';

import type { ClassInfo, DemoClassState } from '@/records/tutor';
import { publishedVideos, ValidateLessonTutorClassInformationAllEmpty } from '@/rules/tutor';
import { AppAssets } from '@/theme/assets';
import { Section } from '@/ui/components/layout/Section';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { PhotoStrip } from '@/ui/components/photos/PhotoStrip';
import { Fact } from '@/ui/components/text/Fact';
import { Written } from '@/ui/components/text/Written';
import { TabScrollView } from '@/ui/layouts/TabView';
import { Parser } from '@/utils/Parser';

import { PublishedVideos } from './PublishedVideos';
import { useShownTutor } from './shownTutor';
import { TabBlocks } from './TabBlocks';

/**
 * Only two states have a word here. Any other state reads as 불가, while a missing state drops the
 * whole section.
 */
const demoClasses: Partial<Record<DemoClassState, string>> = { free: '무료', pay: '유료' };

/** Nothing where the tutor has not written anything. */
function WrittenSection({ title, text }: { title: string; text?: string }) {
  // Text made of spaces alone trims to an empty string and counts as nothing written.
  const written = text?.trim();
  return written ? (
    <Section title={title}>
      <Written>{written}</Written>
    </Section>
  ) : null;
}

/**
 * Takes any value and tests only whether it is truthy, so a length of 0 or an empty string hides
 * the section. The children are created by the caller even then, so their expressions must cope
 * with missing values.
 */
const FilledSection = (props: { title: string; isFilled: unknown; children: ReactNode }) =>
  props.isFilled ? <Section title={props.title}>{props.children}</Section> : null;

function Sections(info: ClassInfo) {
  const { subjects = [], minPayPrice, demoClassState, payDescription } = info;
  const videos = publishedVideos(info.videos);
  // Photos without a file address are dropped first, so the section also disappears when none of
  // them has one.
  const photos = info.photos?.filter(({ fileUrl }) => fileUrl) ?? [];
  // Each entry is a label or a falsy value, and the filter removes the latter. Both flags give
  // "대면과외, 화상과외", one gives its label alone, and none gives an empty string, which hides the
  // section.
  const methods = [info.canOfflineClass && '대면과외', info.canOnlineClass && '화상과외'];
  const method = methods.filter(Boolean).join(', ');
  // Its text also decides whether the schedule section appears, so extraSchedule is shown only
  // alongside days.
  const days = Parser.convertWeekScheduleToString(info);
  return (
    <TabBlocks>
      <WrittenSection title="수업 한줄 소개" text={info.simpleIntroduction} />
      <FilledSection title="영상" isFilled={videos.length}>
        <PublishedVideos videos={videos} />
      </FilledSection>
      <FilledSection title="사진" isFilled={photos.length}>
        <PhotoStrip photos={photos} />
      </FilledSection>
      <WrittenSection title="과외 방식" text={method} />
      <FilledSection title="과목" isFilled={subjects.length}>
        <Fact label="전문과목">
          {Parser.joinNames(subjects.filter((one) => one.isSpecialized))}
        </Fact>
        <Fact label="수업과목">{Parser.joinNames(subjects)}</Fact>
      </FilledSection>
      <FilledSection title="수업료" isFilled={minPayPrice}>
        <Fact label="최소 수업료">{`${minPayPrice}만원 이상`}</Fact>
        {!!payDescription && (
          <Fact label="자세한 기준">
            <Written>{payDescription}</Written>
          </Fact>
        )}
      </FilledSection>
      <FilledSection title="수업 가능 일정" isFilled={days}>
        <Written>{days}</Written>
        <Written>{info.extraSchedule?.trim()}</Written>
      </FilledSection>
      <WrittenSection
        title="시범 과외"
        text={demoClassState && (demoClasses[demoClassState] ?? '불가')}
      />
      <WrittenSection
        title="대면과외 가능 지역"
        text={Parser.convertRegionsToString(info.addresses ?? [])}
      />
      <WrittenSection title="과목별 수업 내용" text={info.subjectDescription} />
      <WrittenSection title="대면과외 수업방식" text={info.classDescription} />
      <WrittenSection title="화상과외 수업방식" text={info.onlineClassDescription} />
      <WrittenSection title="차별점" text={info.differentiation} />
      <WrittenSection title="어필" text={info.appeal} />
    </TabBlocks>
  );
}

/** What the tutor teaches, where, when and how. */
export function ClassInformationTab() {
  const { classInfo } = useShownTutor();
  // Success of this check means that everything is empty, hence the negation. A tutor without
  // classInfo skips the check and gets the empty view as well.
  if (classInfo && !ValidateLessonTutorClassInformationAllEmpty(classInfo).isSuccess) {
    return <Sections {...classInfo} />;
  }
  return (
    <TabScrollView>
      <EmptyView
        picture={AppAssets.images.illustration._80.no_write}
        title="선생님이 수업 안내를 준비중이에요"
      />
    </TabScrollView>
  );
}
