/*
 * Draws one career that came from a deal, in two forms chosen by whether isMyTutor is given.
 * Visitors see the subjects as the title; the tutor sees the person who asked for the lessons, a
 * menu, and the subjects further down as a fact. The handlers in OwnCareer come from the tab, so
 * nothing here changes data.
 */
import { View } from 'react-native';

import type { LessonMatchingCareer } from '@/records/tutor';
import { taughtSubjects } from '@/rules/tutor';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { Fact } from '@/ui/components/text/Fact';
import { Facts } from '@/ui/components/text/Facts';
import { Label } from '@/ui/components/labels/Label';
import { LessonTypeLabel } from '@/ui/components/labels/LessonTypeLabel';
import { Row } from '@/ui/components/layout/Row';
import { ContextMenu } from '@/ui/components/menu/ContextMenu';
import { Text } from '@/ui/components/native';
import { Written } from '@/ui/components/text/Written';
import { GetGender, GetUserRole } from '@/utils/labels';
import { Parser } from '@/utils/Parser';

import { CareerPictures } from './CareerPictures';

/**
 * Passing this object is itself the sign that the viewer owns the career: there is no separate
 * flag, so handing it to a visitor's view would reveal the requester and the menu.
 */
export interface OwnCareer {
  onModifyPress: () => void;
  onRemovePress: () => void;
}

interface Props {
  career: LessonMatchingCareer;
  /** Only the tutor's own page gives it. */
  isMyTutor?: OwnCareer;
}

/** Whom the tutor taught: nobody else is told. */
function RequesterHead({ career: { matching }, onModifyPress, onRemovePress }: Props & OwnCareer) {
  // The role stated on the request wins, and the user's own role fills in when the request has
  // none. That default reads user, so user must stay before it in the pattern. A deal without an
  // offer or request falls back to an empty object and leaves the facts blank.
  const { user, userRole = user?.userRole, address } = matching.offer?.request ?? {};
  return (
    <MemberLine
      user={user}
      size={24}
      name={null}
      facts={
        <Facts isSmall>{[user?.nickname, GetUserRole(userRole), address?.state?.shortName]}</Facts>
      }
    >
      <ContextMenu
        menus={[
          { name: '수정', onPress: onModifyPress },
          { name: '삭제', onPress: onRemovePress },
        ]}
      />
    </MemberLine>
  );
}

/** Lessons that the tutor found through the service. */
export function CareerItem({ career, isMyTutor }: Props) {
  const { matching, lessonGrade, lessonGradeDepartment, gender, ment, images } = career;
  // Built once for both forms, as the visitor's title or the owner's fact; two subjects "A" and
  // "B" read "A, B".
  const subjects = taughtSubjects(matching)
    .map(({ name }) => name)
    .join(', ');
  // The payment label depends on the deal having a class_, and the text block on ment being
  // non-empty. An owner with neither text nor pictures gets a button instead, which calls the same
  // handler as the menu's edit entry. As soon as one of the two is there, the button gives way and
  // editing goes through the menu.
  return (
    <View style={styles.item}>
      {isMyTutor ? (
        <RequesterHead career={career} {...isMyTutor} />
      ) : (
        <Text style={styles.subjects}>{subjects}</Text>
      )}
      <Fact label="과외유형">
        <Row style={styles.labels}>
          <LessonTypeLabel type={matching.lessonType} />
          {matching.class_ && (
            <Label title="안심결제" color={Color.VelmosBlue_L02} fontColor={Color.VelmosBlue} />
          )}
        </Row>
      </Fact>
      {isMyTutor && <Fact label="과외과목">{subjects}</Fact>}
      <Fact label="첫 수업일">
        {matching.firstLessonDate && Parser.getQuarterFromDate(matching.firstLessonDate)}
      </Fact>
      <Fact label="학생정보">
        <Facts>{[lessonGrade?.name, lessonGradeDepartment?.name, GetGender(gender)]}</Facts>
      </Fact>
      {!!ment && (
        <Fact label="내용 및 성과">
          <Written>{ment}</Written>
        </Fact>
      )}
      <CareerPictures images={images} />
      {isMyTutor && !ment && !images?.length && (
        <TextButton
          title="성과 작성하기"
          icon="pencil"
          isOutline
          isSmall
          buttonColor={Color.ZuzodiRizuz_D1}
          onPress={isMyTutor.onModifyPress}
        />
      )}
    </View>
  );
}

const styles = {
  item: Style({ px: 16, py: 20, g: 12, bb: 1, bColor: Color.Grayscale_2 }),
  subjects: Style({ t: 'h3-b', tColor: Color.Grayscale_9 }),
  labels: Style({ g: 4, minH: 22 }),
};
