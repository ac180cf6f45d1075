/*
 * Shows one document in full: why it is needed, why it was rejected, its photo, the notes on
 * submitting it and an example. The outer page checks the screen parameters and then mounts
 * Document, which takes its texts from two tables keyed by docType. Photos, the changed flag and
 * the sending all come from useFiling, so the buttons here only call its functions. The same
 * changed flag controls the submit button, the rejection notice and the question asked on leaving.
 */
import { useScreenParams } from '@/platform/navigation';
import type { DocumentType } from '@/records/verification';
import { Color, Layout, Radius, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { lightGreen } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { useLeaveQuestion } from '@/ui/components/dialogs/useLeaveQuestion';
import { Divider } from '@/ui/components/labels/Divider';
import { documentTexts } from '@/ui/components/labels/documentTexts';
import { Column } from '@/ui/components/layout/Column';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageView } from '@/ui/components/layout/PageView';
import { Row } from '@/ui/components/layout/Row';
import { ScrollView, Text } from '@/ui/components/native';
import { AddPhotoWithEditButton } from '@/ui/components/photos/AddPhotoWithEditButton';
import { UploadedResource } from '@/ui/components/photos/UploadedResource';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import type { BusinessDocumentParams } from '../params';
import { documentNotes } from './documentNotes';
import { GuideButton, Marked, SubmissionNotes } from './Notes';
import { MarkExample } from './MarkExample';
import { useFiling } from './useFiling';

/**
 * Stands both inside the sentence and as its emphasised part, so the two cannot drift apart.
 */
const RECEIPTS = '[현금영수증 발급가능 선생님만]';

/**
 * Kept apart from the page component so that its hooks run only once a documentItem with a docType
 * is known. Without that, the destructuring below would throw.
 */
function Document(params: BusinessDocumentParams) {
  const { docType, state, rejectMent, canSubstitutionDoc } = params.documentItem;
  const { toast, showToast } = usePageToast();
  // The toast comes first because useFiling reports through showToast, for instance when submit is
  // pressed without a photo.
  const { photos, isChanged, attach, remove, submit, substitute } = useFiling(params, showToast);
  // A type without notes gets no law and an empty list, so the rest of the page still renders.
  const { law, submission = [] } = documentNotes[docType] ?? {};
  const { name, detail } = documentTexts[docType] ?? {};
  // The notice goes away as soon as a new photo is attached. If that photo is removed again,
  // isChanged falls back to false, the notice returns and the add button gets its red border.
  const isRejected = state === 'rejected' && !isChanged;

  useLeaveQuestion({
    title: '첨부한 사진을 등록하지 않고\n화면을 나가시겠어요?',
    description: '첨부하신 사진이 저장되지 않아요.',
    stayTitle: '계속 등록',
    // Removing the stored photo without adding another is no change, so nothing is asked then.
    isNeeded: () => isChanged,
  });

  // The add button appears only while the list is empty, which keeps the page to one new photo at
  // a time. The submit button is disabled until something changes but stays pressable, because
  // submit itself answers a press without a photo with a toast.
  return (
    <PageView style={Layout.noPadding} toast={toast} toastPosition={aboveButtons}>
      <ScrollView contentContainerStyle={styles.page}>
        <Text role="heading" aria-level={1} style={styles.title}>
          {name}
          {detail}
        </Text>
        {law && <Marked {...law} />}
        <GuideButton docType={docType} />
        {docType === 'BUSINESS_LICENSE' && (
          <Marked
            text={`사업자등록 후 벨모과외에 사업자등록증을 제출한 선생님은 학생/학부모님이 ${RECEIPTS} 필터로 검색했을 때 프로필이 노출됩니다.`}
            strong={RECEIPTS}
          />
        )}
        <Divider width="100%" color={Color.Grayscale_2} />
        {isRejected && (
          <Column style={styles.rejected}>
            <Text style={styles.rejectedTitle}>제출한 서류가 반려됐어요</Text>
            {!!rejectMent && <Text style={styles.reason}>{rejectMent}</Text>}
          </Column>
        )}
        <Row style={styles.photos}>
          {photos.length === 0 && (
            <AddPhotoWithEditButton
              count={0}
              limitCount={1}
              docType={docType as DocumentType}
              style={isRejected ? styles.missing : undefined}
              onEditedPhotoSelected={attach}
            />
          )}
          {photos.map((photo) => (
            <UploadedResource
              key={photo.fileUrl}
              withPopupImage
              style={styles.photo}
              thumbnailImageUrl={photo.fileUrl}
              onClosed={() => remove(photo)}
            />
          ))}
        </Row>
        <SubmissionNotes notes={submission} />
        <Divider width="100%" color={Color.Grayscale_2} />
        <MarkExample docType={docType} />
      </ScrollView>
      <ButtonRow style={styles.buttons}>
        {docType === 'IN_SCHOOL_CERTIFICATE' && canSubstitutionDoc && (
          <TextButton
            {...lightGreen}
            title="완전인증 서류로 인증"
            style={Layout.fit}
            onPress={substitute}
          />
        )}
        <TextButton
          title="서류 제출"
          disabled={!isChanged}
          disabledButtonPressable
          style={Layout.fit}
          onPress={submit}
        />
      </ButtonRow>
    </PageView>
  );
}

/** All about one paper of a tutor's business, and sending its picture. */
export default function TutoringAuthenticationDetailPage() {
  const { documentItem, ...params } = useScreenParams<'TutoringAuthenticationDetailPage'>();
  // Covers both missing parameters and a document without a type, since every lookup in Document
  // depends on docType.
  if (!documentItem?.docType) return <MissingPage />;
  return <Document {...params} documentItem={documentItem} />;
}

/**
 * Lifts the toast over the button row, so it has to grow if that row gets taller.
 */
const aboveButtons = { b: 72 };
const styles = {
  page: Style({ p: 16, g: 16 }),
  title: Style({ t: 'h1-b', tColor: Color.Grayscale_9 }),
  rejected: Style({ p: 16, g: 4, r: Radius.md, bgColor: Color.ZidudiVov_L3 }),
  rejectedTitle: Style({ t: 'b1-m', tColor: Color.ZidudiVov }),
  reason: Style({ t: 'b1-r', tColor: Color.Grayscale_8 }),
  photos: Style({ wrap: true, mt: 8 }),
  photo: { marginTop: 0 },
  missing: Style({ w: 94, b: 1, r: Radius.md, bColor: Color.ZidudiVov }),
  buttons: Style({ g: 8, p: 12, bt: 1, bColor: Color.Grayscale_2 }),
};
