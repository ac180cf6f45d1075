/*
 * Collects a photo of the student card and shows how far its review has come. Without a photo
 * there is a button to add one; with one, the picture itself can be pressed to replace it. Both
 * ways end in `setPhoto`, which passes a new `authSchool` to the owner, and both use the same
 * upload `kind`. Fixed notes stand above and below.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { LessonRequestExtraProfile } from '@/records/request';
import { Color, Font, Radius, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { type GlyphName, VectorIcon } from '@/ui/components/icons/VectorIcon';
import { UrlImage } from '@/ui/components/images/UrlImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { AddPhotoButton } from '@/ui/components/photos/AddPhotoButton';
import { usePhotoSheet } from '@/ui/components/photos/usePhotoSheet';
import { StyledDotText } from '@/ui/components/text/StyledDotText';

type AuthSchool = NonNullable<LessonRequestExtraProfile['authSchool']>;

interface Props {
  authSchool?: AuthSchool;
  onChange: (authSchool: AuthSchool) => void;
  style?: StyleProp<ViewStyle>;
}

interface Note {
  text: string;
  /**
   * The stretch of `text` to set apart, repeated word for word. Change the two together, or there
   * is nothing left to match; without it the note is drawn plain.
   */
  strong?: string;
}

/**
 * The text of each note is also its React key, so it must be unique within its list.
 */
const reasons: Note[] = [
  {
    text: '학생증으로 학교를 인증하면 더 좋은 선생님을 만날 확률이 높아져요.',
    strong: '더 좋은 선생님을 만날 확률',
  },
  { text: '인증에 사용된 사진은 어디에도 공개되지 않고 벨모과외에서만 확인해요.' },
  {
    text: '학생증이 발급되는 중/고등학교의 학생만 진행해주세요.',
    strong: '학생증이 발급되는 중/고등학교의 학생만',
  },
];

const rules: Note[] = [
  { text: '인증 심사는 최대 24시간이 소요됩니다.' },
  {
    text: '인증을 위해 제출한 사진으로 정확한 정보 확인이 어려운 경우, 인증이 반려될 수 있어요.',
  },
  { text: '인증이 승인되면 인증하신 정보가 내 과외 모집공고에 표시됩니다.' },
];

const Notes = ({ notes, style }: { notes: Note[]; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.notes, style]}>
    {notes.map(({ text, strong }) => (
      <StyledDotText
        key={text}
        tStyle="c2-r"
        dotHeight={18}
        partialText={strong ? [strong] : []}
        partialStyle={[styles.strong]}
      >
        {text}
      </StyledDotText>
    ))}
  </View>
);

interface ReviewState {
  name: string;
  icon: GlyphName;
  color: string;
  bgColor: string;
}

/**
 * Stands for each state that is not in `decided`, so an unfamiliar value shows as waiting and
 * never as approved or rejected.
 */
const waiting: ReviewState = {
  name: '심사대기',
  icon: 'ellipsis-horizontal',
  color: Color.Grayscale_7,
  bgColor: Color.Grayscale_2,
};
/**
 * Keyed by the state string of the record. A state with its own look needs an entry here, or its
 * badge falls back to `waiting`.
 */
const decided = new Map<string, ReviewState>([
  [
    'approved',
    {
      name: '승인',
      icon: 'checkmark',
      color: Color.ZuzodiRizuz_D1,
      bgColor: Color.ZuzodiRizuz_L3,
    },
  ],
  [
    'rejected',
    {
      name: '반려',
      icon: 'alert-circle-outline',
      color: Color.ZidudiVov,
      bgColor: Color.ZidudiVov_L3,
    },
  ],
]);

/**
 * 'approved' gives the check mark and '승인'; a value without an entry gives the dots and '심사대기'.
 */
function ReviewBadge({ state }: { state: string }) {
  const { name, icon, color, bgColor } = decided.get(state) ?? waiting;
  return (
    <Row style={[styles.badge, { backgroundColor: bgColor }]}>
      <VectorIcon name={icon} size={16} color={color} />
      <Text style={[Font.style.Caption1_M, { color }]}>{name}</Text>
    </Row>
  );
}

/** No such photo may come back among those that every tutor sees. */
const kind = 'school';
const texts = { title: '사진 가져오기', options: ['Camera', 'Gallery', 'Cancel'] };

interface CardProps {
  url: string;
  /**
   * Left out, no badge is drawn over the photo at all, which differs from an unknown state, drawn
   * as waiting.
   */
  state?: string;
  onPhotoSelected: (photo: AuthSchool['photo']) => void;
}

/**
 * A component of its own because it calls the hook `usePhotoSheet`. The form shows it only when
 * there is a photo, and a hook called under that condition in the form itself would break React's
 * rule of a constant hook order.
 */
const SchoolCard = ({ url, state, onPhotoSelected }: CardProps) => (
  <ThrottledPressable
    aria-label="학생증 사진 바꾸기"
    style={styles.frame}
    onPress={usePhotoSheet(onPhotoSelected, { texts, kind })}
  >
    <UrlImage url={url} width="100%" height="100%" resizeMode="contain" style={styles.photo} />
    {!!state && <ReviewBadge state={state} />}
  </ThrottledPressable>
);

/** The student's card, by which the staff confirm the school. */
export function SchoolAuthForm({ authSchool, onChange, style }: Props) {
  // Spreading an undefined `authSchool` adds nothing, so the first photo takes the same path as a
  // replacement. Other fields that are already there are carried over.
  const setPhoto = (photo: AuthSchool['photo']) => onChange({ ...authSchool, photo });
  // Decides between card and button, so a record without a usable address still offers to add a
  // photo. A truthy `url` also proves to TypeScript that `authSchool` exists in that branch.
  const url = authSchool?.photo?.fileUrl;
  return (
    <View style={[styles.form, style]}>
      <Notes notes={reasons} />
      {url ? (
        <SchoolCard url={url} state={authSchool.authSchoolState} onPhotoSelected={setPhoto} />
      ) : (
        <AddPhotoButton size="100%" ratio={1.91} kind={kind} onPhotoSelected={setPhoto} />
      )}
      <Notes notes={rules} style={styles.rules} />
    </View>
  );
}

const styles = {
  form: Style({ g: 16 }),
  notes: Style({ g: 4 }),
  strong: [Font.style.Caption2_M, { color: Color.Grayscale_8 }],
  rules: Style({ p: 12, r: Radius.md, bgColor: Color.Grayscale_1 }),
  frame: Style({ ratio: 277 / 112, b: 1, bColor: Color.Grayscale_2, r: Radius.md }),
  photo: Style({ layout: ['full'] }),
  badge: Style({ position: { t: 8, r: 8 }, h: 30, px: 10, g: 4, r: 15 }),
};
