/*
 * Pairs two worries of tutors with the answer that safe payment gives to each. A worry is a grey
 * card followed by a downward arrow, and the blue card after it holds the answer. That pairing
 * lies in the order of the children alone, so a worry and its answer must be moved together.
 */
import { Color } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { Card, GuideSection, Headline, WidePicture, Words } from '@/ui/components/guides/parts';

const { illustration, large_images } = AppAssets.images;

/**
 * The fragment puts card and arrow straight into the section, so the arrow falls between this card
 * and whatever child comes next. The number is given by the caller and not counted: number 2
 * yields the label "선생님들의 고민 2", so reordering the worries means renumbering them.
 */
const Worry = ({ number, title, text }: { number: number; title: string; text: string }) => (
  <>
    <Card tint="grey">
      <Row>
        <Label title={`선생님들의 고민 ${number}`} />
      </Row>
      <Headline>{title}</Headline>
      <Words>{text}</Words>
    </Card>
    <VectorIcon name="arrow-down" color={Color.Grayscale_5} />
  </>
);

/** What tutors found hard before, and how safe payment answers it. */
export const TutorWorries = () => (
  <GuideSection
    picture={illustration.safePaymentsPersons}
    pictureSize={[117, 72]}
    title={'선생님들이 고민했던 문제를\n안심결제가 해결해 드릴 수 있어요'}
  >
    <Worry
      number={1}
      title={'매번 수업료를 입금해달라고\n말씀드리는 것이\n번거롭고 부담스러워요'}
      text="매달 수업료를 요청드리는 것이 부담스럽고, 표준규정에 따른 위약금이 발생해도 직접 청구하기가 어려워요."
    />
    <Card tint="blue">
      <Words marked={['수업료 관련 커뮤니케이션 부담이 훨씬 적어요.', '정확하게 처리']}>
        {
          '앱에서 수업료 결제를 요청하기 때문에 수업료 관련 커뮤니케이션 부담이 훨씬 적어요.\n\n제3자인 토스페이먼츠(PG사)에서 수업료를 보관하고 있어, 표준규정에 따른 위약금, 환불금 등의 비용도 정확하게 처리할 수 있어요.'
        }
      </Words>
    </Card>
    <Worry
      number={2}
      title="한 학생과 과외를 오래 지속하는 편인데 이 부분을 어필하고 싶어요"
      text="기존에는 수업이 얼마나 오래 지속되었는지 알 수 없어, 선생님 소개서에 보여드릴 방법이 없었어요."
    />
    <Card tint="blue">
      <Words
        marked={[
          ' 수업을 오래 지속한 선생님의 장기지속경향을 나타낼 수 있는 등급',
          ' [장기 지속 후기] 뱃지',
        ]}
      >
        안심결제로 진행한 수업은 정확한 수업 기간을 알 수 있어서, 수업을 오래 지속한 선생님의
        장기지속경향을 나타낼 수 있는 등급을 보여드리고, 오래 지속한 수업에 남겨진 후기에는 [장기
        지속 후기] 뱃지를 달아드려요. 앞으로 장기 지속 선생님을 위한 혜택은 더 늘어날 예정이에요.
      </Words>
      <WidePicture source={large_images.long_lesson_level_sample} ratio={76 / 27} />
      <WidePicture source={large_images.escrow_payment_review_card} ratio={1.28} />
    </Card>
  </GuideSection>
);
