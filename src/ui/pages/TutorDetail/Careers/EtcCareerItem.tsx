/*
 * Draws one career that the tutor typed in: a head with a kind label and title, the period, the
 * student, the written result and pictures. The careerType steers both the head and the student
 * facts. Owners also get a menu, whose handlers are supplied by the tab.
 */
import { View } from 'react-native';

import type { LessonCareer } from '@/records/tutor';
import { Color, Layout, Style } from '@/theme';
import { Fact } from '@/ui/components/text/Fact';
import { Facts } from '@/ui/components/text/Facts';
import { Label } from '@/ui/components/labels/Label';
import { HyperLinkTextContainer } from '@/ui/components/labels/HyperLinkTextContainer';
import { Row } from '@/ui/components/layout/Row';
import { ContextMenu } from '@/ui/components/menu/ContextMenu';
import { Text } from '@/ui/components/native';
import { Written } from '@/ui/components/text/Written';
import { GetGender, GetLessonCareerStudyGrade } from '@/utils/labels';

import type { OwnCareer } from './CareerItem';
import { CareerPictures } from './CareerPictures';
import { periodText } from './period';

interface Props {
  career: LessonCareer;
  /** Only the tutor's own page gives it. */
  isMyTutor?: OwnCareer;
}

/**
 * Returns nothing for a career without a type, which leaves the menu alone in the row for an
 * owner. A lesson has its title composed, so grade "고2" and subject "수학" read "고2 수학 과외", and any
 * stored title is ignored. Other kinds show the title as entered.
 */
function CareerHead({ careerType, lessonGrade, subject, title }: LessonCareer) {
  if (!careerType) return null;
  const isLesson = careerType === 'lesson';
  const text = isLesson ? [lessonGrade?.name ?? '', subject?.name ?? '', '과외'].join(' ') : title;
  return (
    <>
      {isLesson ? (
        <Label title="과외" color={Color.ZuzodiRizuz_L2} fontColor={Color.ZuzodiRizuz_D2} />
      ) : (
        <Label title="기타" />
      )}
      <View style={Layout.fit}>
        <HyperLinkTextContainer>
          <Text style={styles.title}>{text}</Text>
        </HyperLinkTextContainer>
      </View>
    </>
  );
}

/** A career that the tutor entered. */
export function EtcCareerItem({ career, isMyTutor }: Props) {
  const { lessonGrade, lessonGradeDepartment, studyGrade, subject, gender, ment, images } = career;
  // Student facts are limited to lessons, since other activities need not have a student. The
  // period and the written result keep their place for every kind.
  return (
    <View style={styles.item}>
      <Row style={styles.head}>
        <CareerHead {...career} />
        {isMyTutor && (
          <View style={styles.menu}>
            <ContextMenu
              menus={[
                { name: '경력 수정', onPress: isMyTutor.onModifyPress },
                { name: '경력 삭제', onPress: isMyTutor.onRemovePress },
              ]}
            />
          </View>
        )}
      </Row>
      <Fact label="기간">{periodText(career)}</Fact>
      {career.careerType === 'lesson' && (
        <Fact label="학생 정보">
          <Facts>
            {[
              lessonGrade?.name,
              lessonGradeDepartment?.name,
              GetLessonCareerStudyGrade(studyGrade),
              subject?.name,
              GetGender(gender, 'tutee'),
            ]}
          </Facts>
        </Fact>
      )}
      <Fact label="내용 및 성과">
        <Written>{ment}</Written>
      </Fact>
      <CareerPictures images={images} />
    </View>
  );
}

/**
 * The automatic left margin on the menu pushes it to the right end of the row, whatever the width
 * of the title, and also when the head draws nothing.
 */
const styles = {
  item: Style({ px: 16, py: 20, g: 12, bb: 8, bColor: Color.Grayscale_1 }),
  head: Style({ g: 8 }),
  title: Style({ t: 'h3-b', tColor: Color.Grayscale_9 }),
  menu: Style({ ml: 'auto' }),
};
