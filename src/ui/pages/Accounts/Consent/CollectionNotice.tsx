/*
 * Shows a fixed notice on the collection of personal data: a short table of purpose, items and
 * retention, then a line on the right to refuse. It takes no props and reports nothing; the
 * consent itself is ticked elsewhere.
 */
import { View } from 'react-native';

import { Color, Style } from '@/theme';
import { Divider } from '@/ui/components/labels/Divider';
import { Box } from '@/ui/components/layout/Box';
import { Text } from '@/ui/components/native';

/**
 * Pairs of name and text, shown in this order. The name is also the React key, so two rows must
 * not share one.
 */
const rows = [
  [
    '목적',
    '콘텐츠/혜택 및 특정 맞춤 서비스 제공, 구매 및 요금결제, 서비스 이용에 따른 본인확인, 부정/비인가 사용방지, 가입의사 확인, 분쟁 조정을 위한 기록보존, 민원처리, 고지사항 전달',
  ],
  [
    '수집항목',
    '학생(청소년, 사회인) 및 학부모 회원: 이름, 성별, 생년월일, 이동전화번호, 거주지역\n선생님회원: 이름, 성별, 생년월일(나이 또는 연령), 이동전화번호, 학력 정보(학교명, 학번, 졸업 및 재학 여부 등)',
  ],
  [
    '보유기간',
    '개인정보 수집 및 이용 목적 달성 등 개인정보가 불필요하게 되었을 경우 지체 없이 파기(단 관련 법령 및 회사 정책에 따라 보관되는 정보는 예외로 함)',
  ],
];

/** What is collected from a new member, and why. */
export const CollectionNotice = () => (
  <Box style={styles.box}>
    {rows.map(([name, text]) => (
      <View key={name} style={styles.row}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.text}>{text}</Text>
      </View>
    ))}
    <Divider width="100%" />
    <Text style={styles.closing}>
      개인정보 수집 및 이용에 대한 동의를 거부할 권리가 있으며, 동의 거부 시 회원가입이 제한됩니다.
    </Text>
  </Box>
);

/**
 * Without as const, flexDirection would widen to string, which the style types do not accept.
 */
const styles = {
  box: Style({ mt: 16 }),
  row: { flexDirection: 'row', gap: 12 },
  name: Style({ t: 'c2-m', w: 48, tColor: Color.Grayscale_7 }),
  text: Style({ t: 'c2-r', layout: ['fit'], tColor: Color.Grayscale_6 }),
  closing: Style({ t: 'c2-r', tColor: Color.Grayscale_6 }),
} as const;
