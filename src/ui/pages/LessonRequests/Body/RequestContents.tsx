import { useAppNavigation } from '@/platform/navigation';
import type { LessonRequest } from '@/records/request';
import { Color, Radius, Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';
import { Line, Written } from '@/ui/components/labels/Line';
import { PhotoStrip } from '@/ui/components/photos/PhotoStrip';
import { Section } from '@/ui/components/layout/Section';

import { Chip } from './Chip';
import { budgetText, daysText, lastChangeText, methodText, placesText, regionText } from './texts';

/** What the request asks for, and what it pays. */
export function RequestContents({ request }: { request: LessonRequest }) {
  const navigation = useAppNavigation();
  const { listPlace, reason, extraPhoto } = request.extraProfile ?? {};
  const { budgetPrice, extraSchedule, requestComment } = request;
  const method = methodText(request);
  const subjects = Parser.joinNames(request.subjects);
  const region = regionText(request);
  const days = daysText(request);
  return (
    <Section title="과외 모집공고 내용">
      {!!method && (
        <Line label="과외방식" isMain>
          {method}
        </Line>
      )}
      {!!subjects && (
        <Line label="요청과목" isMain>
          {subjects}
        </Line>
      )}
      {!!listPlace?.length && <Line label="원하는 장소">{placesText(listPlace)}</Line>}
      <Line label="지역">
        {!!region && <Text style={styles.value}>{region}</Text>}
        <Row style={styles.place}>
          <Chip
            title="이 지역 안전한 과외장소 찾기"
            icon="location"
            color={Color.VelmosOrange}
            bgColor={Color.VelmosOrange_L3}
            onPress={() => navigation.navigate('SafeTutoringPlaceDescriptionPage')}
          />
        </Row>
      </Line>
      {(!!days || !!extraSchedule) && (
        <Line label="가능 일정">
          {!!days && <Text style={styles.value}>{days}</Text>}
          <Written>{extraSchedule}</Written>
        </Line>
      )}
      {!!reason && (
        <Line label="과외 목표">
          <Written>{reason}</Written>
        </Line>
      )}
      {!!requestComment && (
        <Line label="요청사항">
          <Written>{requestComment}</Written>
        </Line>
      )}
      {!!extraPhoto?.length && (
        <Line label="첨부 사진">
          <PhotoStrip photos={extraPhoto} />
        </Line>
      )}
      {!!budgetPrice && (
        <Row style={styles.budget}>
          <Text style={styles.budgetLabel}>희망 수업료</Text>
          <Text style={styles.budgetValue}>{budgetText(budgetPrice)}</Text>
        </Row>
      )}
      <Line label="최근 접속일">
        {Parser.convertDateTimeToDateFormat(request.user?.accessedAt)}
      </Line>
      <Line label="최종 수정일">{lastChangeText(request)}</Line>
    </Section>
  );
}

const styles = {
  value: Style({ t: 'b1-r', tColor: Color.Grayscale_9 }),
  place: Style({ mt: 6 }),
  budget: Style({
    flex: 'between',
    my: 4,
    px: 16,
    py: 14,
    r: Radius.md,
    bgColor: Color.ZuzodiRizuz_L3,
  }),
  budgetLabel: Style({ t: 'b1-m', tColor: Color.Grayscale_7 }),
  budgetValue: Style({ t: 'h2-b', tColor: Color.ZuzodiRizuz_D1 }),
};
