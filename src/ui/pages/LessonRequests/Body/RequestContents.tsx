/*
 * Lists what a request asks for as labelled lines, from the method and subjects to the price and
 * the dates. Most values are first turned into text by helpers, and a line is drawn only if its
 * text or list isn't empty, so a sparse request gives a short section and not a row of bare
 * labels. The region and the two dates are the exception and keep their lines in any case.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonRequest } from '@/records/request';
import { Color, Radius, Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Fact } from '@/ui/components/text/Fact';
import { Written } from '@/ui/components/text/Written';
import { Parser } from '@/utils/Parser';
import { PhotoStrip } from '@/ui/components/photos/PhotoStrip';
import { Section } from '@/ui/components/layout/Section';

import { Chip } from './Chip';
import { budgetText, daysText, lastChangeText, methodText, placesText } from './texts';

/** What the request asks for, and what it pays. */
export function RequestContents({ request }: { request: LessonRequest }) {
  const navigation = useAppNavigation();
  // `extraProfile` can be null, and destructuring null throws; the empty object makes all three
  // fields undefined, which hides their lines.
  const { listPlace, reason, extraPhoto } = request.extraProfile ?? {};
  // A price of 0 hides its row just like a missing one. The `!!` matters there, since `0 && …`
  // would put a bare 0 on the page.
  const { budgetPrice, extraSchedule, requestComment } = request;
  const method = methodText(request);
  const subjects = Parser.joinNames(request.subjects);
  // An empty region drops only the text: the line itself stays, because it also holds the chip
  // that leads to the page about places for lessons.
  const region = Parser.townText(request.address);
  // Shares a line with `extraSchedule`, and either one is enough to show it. A request with a
  // written schedule but no days therefore still has '가능 일정'.
  const days = daysText(request);
  return (
    <Section title="과외 모집공고 내용">
      {!!method && (
        <Fact label="과외방식" isMain>
          {method}
        </Fact>
      )}
      {!!subjects && (
        <Fact label="요청과목" isMain>
          {subjects}
        </Fact>
      )}
      {!!listPlace?.length && <Fact label="원하는 장소">{placesText(listPlace)}</Fact>}
      <Fact label="지역">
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
      </Fact>
      {(!!days || !!extraSchedule) && (
        <Fact label="가능 일정">
          {!!days && <Text style={styles.value}>{days}</Text>}
          <Written>{extraSchedule}</Written>
        </Fact>
      )}
      {!!reason && (
        <Fact label="과외 목표">
          <Written>{reason}</Written>
        </Fact>
      )}
      {!!requestComment && (
        <Fact label="요청사항">
          <Written>{requestComment}</Written>
        </Fact>
      )}
      {!!extraPhoto?.length && (
        <Fact label="첨부 사진">
          <PhotoStrip photos={extraPhoto} />
        </Fact>
      )}
      {!!budgetPrice && (
        <Row style={styles.budget}>
          <Text style={styles.budgetLabel}>희망 수업료</Text>
          <Text style={styles.budgetValue}>{budgetText(budgetPrice)}</Text>
        </Row>
      )}
      <Fact label="최근 접속일">
        {Parser.convertDateTimeToDateFormat(request.user?.accessedAt)}
      </Fact>
      <Fact label="최종 수정일">{lastChangeText(request)}</Fact>
    </Section>
  );
}

/**
 * The price gets a tinted box of its own, with the label and the amount pushed to opposite ends,
 * and so stands apart from the plain lines around it.
 */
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
