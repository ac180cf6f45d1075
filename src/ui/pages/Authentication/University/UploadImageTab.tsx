/*
 * The second step: the tutor adds pictures of the papers, can write a note to the staff and sends
 * both. The pictures and the note live in the page above; usePapers turns them into the list shown
 * here and supplies the functions that change or send them. Changes go through those functions,
 * and sending passes a question first.
 */
import { useAppNavigation } from '@/platform/navigation';
import { Color, Layout, Radius, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Box } from '@/ui/components/layout/Box';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { ScrollView, Text } from '@/ui/components/native';
import { AddPhotoWithEditButton } from '@/ui/components/photos/AddPhotoWithEditButton';
import { UploadedResourceWithWatermark } from '@/ui/components/photos/UploadedResourceWithWatermark';
import type { StepProps } from '@/ui/components/steps/StepView';
import { CTextInput } from '@/ui/components/text/CTextInput';
import { DotText } from '@/ui/components/text/DotText';

import { askBeforeSending } from './askBeforeSending';
import { StepHead } from './StepHead';
import { type PapersInHand, usePapers } from './usePapers';

/**
 * Largest number of pictures. With 3 the add button is still there, with 4 it is gone, and it
 * returns once one is removed.
 */
const LIMIT = 4;
/**
 * The lines of both lists serve as React keys too, so no line may occur twice within a list.
 */
const toHide = ['주민등록번호', '카드번호', 'QR코드 또는 바코드', '거주지'];
const toShow = ['기본정보(이름, 사진 등)', '학력정보(학과, 학번, 학적상태 등)'];

/**
 * complete is left out of the second part because the step itself already brings it; the rest
 * comes from the page through the props of the step.
 */
type Props = StepProps & Omit<PapersInHand, 'complete'>;

/** The pictures of the papers that prove the studies. */
export function UploadImageTab({ step, stepSize, complete, prevState, papers, setPapers }: Props) {
  const navigation = useAppNavigation();
  // change takes a function from the papers held to the fields that differ. So the photo handler
  // can put a new picture before those already added, and the memo handler can name the memo
  // alone.
  const { photos, isReady, change, remove, send } = usePapers({
    prevState,
    papers,
    setPapers,
    complete,
  });

  // The viewer gets the addresses of all pictures in the order of the thumbnails, and a picture
  // without an address keeps its place, so that currentIndex points at the picture pressed. After
  // a rejection the pictures are marked until the papers are ready to send; from then on the mark
  // is gone. Without pictures there is no send button at all, and with pictures it stays disabled
  // until isReady. A press does not send by itself: send is handed to askBeforeSending as the way
  // to go on.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <StepHead step={step} stepSize={stepSize} title="학력인증 서류 등록" />
      <Text style={styles.lead}>
        학력인증 서류는 <Text style={styles.strong}>벨모과외에서 안전하게 보안 처리 후 보관</Text>
        하고 있으니, 안심하시고 아래의 안내사항에 맞춰 등록해주세요.
      </Text>
      <Column style={styles.part}>
        <Text style={styles.heading}>사진 첨부</Text>
        <Text style={styles.text}>
          아래 안내사항 확인 후, 가려야 할 정보는 사진첨부 아이콘 클릭 &gt;{' '}
          <Text style={styles.strong}>[가리기]</Text> 기능으로 가린 후 등록해주세요.
        </Text>
        <Row style={styles.photos}>
          {photos.length < LIMIT && (
            <AddPhotoWithEditButton
              count={photos.length}
              limitCount={LIMIT}
              docType="ACADEMIC_STATUS_CERTIFICATE"
              onEditedPhotoSelected={(photo) =>
                change((held) => ({ added: [photo, ...held.added] }))
              }
            />
          )}
          {photos.map((photo, index) => (
            <UploadedResourceWithWatermark
              key={index}
              thumbnailImageUrl={photo.fileUrl}
              imageUrls={photos.map(({ fileUrl }) => fileUrl ?? '')}
              currentIndex={index}
              style={styles.photo}
              isRejected={prevState === 'reject' && !isReady}
              onClosed={() => remove(photo)}
            />
          ))}
        </Row>
        <Row style={styles.guide}>
          {[['가려야할 정보', toHide] as const, ['가리면 안되는 정보', toShow] as const].map(
            ([title, lines]) => (
              <Column key={title} style={Layout.fit}>
                <Text style={styles.small}>{title}</Text>
                {lines.map((line) => (
                  <DotText key={line}>{line}</DotText>
                ))}
              </Column>
            ),
          )}
        </Row>
      </Column>
      <Column style={styles.part}>
        <Text style={styles.heading}>
          전달사항 <Text style={styles.quiet}>(선택)</Text>
        </Text>
        <Text style={styles.text}>
          학력인증 진행을 위해 담당자에게 추가로 전달할 내용이 있다면 알려주세요.
        </Text>
        <CTextInput
          multiline
          aria-label="전달사항"
          placeholder="예시) 저희 학교에서는 공식적으로 재학증명서 대신 이 서류를 사용하고 있어요."
          value={papers.userMemo}
          onChangeText={(text) => change(() => ({ userMemo: text }))}
          style={styles.memo}
        />
      </Column>
      <Box title="유의사항">
        <DotText>
          학력인증용 서류는 벨모과외 학력인증 담당자 외에 어디에도 공개되지 않습니다.
        </DotText>
        <DotText>인증이 완료되면 선생님으로 활동이 가능합니다.</DotText>
      </Box>
      {photos.length > 0 && (
        <TextButton
          title="서류 제출"
          disabled={!isReady}
          onPress={() => askBeforeSending(navigation, prevState, () => void send())}
        />
      )}
    </ScrollView>
  );
}

/**
 * strong and quiet hold a color alone, since they are used for text nested in other text and take
 * the rest from it.
 */
const styles = {
  page: Style({ p: 16, g: 24 }),
  lead: Style({ t: 'h3-m', tColor: Color.Grayscale_8 }),
  strong: { color: Color.ZuzodiRizuz_D1 },
  part: Style({ g: 8 }),
  heading: Style({ t: 'h3-m', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
  photos: Style({ wrap: true, gy: 16, mt: 8 }),
  photo: { marginTop: 0 },
  guide: Style({ item: 'start', g: 8, p: 12, r: Radius.md, bgColor: Color.Grayscale_1 }),
  small: Style({ t: 'b2-m', mb: 4, tColor: Color.Grayscale_8 }),
  quiet: { color: Color.Grayscale_5 },
  memo: Style({ t: 'b1-r', minH: 100, p: 12, b: 1, r: Radius.md, ty: 'top' }),
};
