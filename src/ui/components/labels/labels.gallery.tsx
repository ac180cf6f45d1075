/*
 * Shows the labels of this folder with fixed props, chosen so that their different branches appear
 * next to each other. Nothing here holds state: each `render` returns its elements anew, and `row`
 * and `list` merely space them.
 */
import { Color, Style } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { CText } from '../text/CText';
import { AuthFlag, AuthIcon, IconFlag } from './AuthFlag';
import { DegreeBar } from './DegreeBar';
import { Divider } from './Divider';
import { HyperLinkTextContainer } from './HyperLinkTextContainer';
import { Label } from './Label';
import { MembershipLevelLabel } from './MembershipLevelLabel';
import { NumberBadge } from './NumberBadge';
import { ProgressBar } from './ProgressBar';
import { TutorLabels } from './TutorLabels';

const row = Style({ g: 8, wrap: true });
const list = Style({ g: 16 });

export default {
  title: '표시',
  items: [
    {
      name: 'Label, MembershipLevelLabel',
      // The first takes its text from a child, the second from `title`. The three membership
      // labels read "모든 회원", "Lv. 3 이상" and "Lv. 12".
      render: () => (
        <Row style={row}>
          <Label>학교 인증</Label>
          <Label title="새 공고" color={Color.ZuzodiRizuz_L3} fontColor={Color.ZuzodiRizuz_D1} />
          <MembershipLevelLabel />
          <MembershipLevelLabel level={3} />
          <MembershipLevelLabel isLvMode level={12} />
        </Row>
      ),
    },
    {
      name: 'TutorLabels',
      // `TutorLabels` returns a fragment, so the row around it lays the tags out.
      // `givesCashReceipts` decides on the first tag from the props, here an approved business
      // licence.
      render: () => (
        <Column style={list}>
          <Row style={row}>
            <TutorLabels
              listAuthDoc={[{ docType: 'BUSINESS_LICENSE', state: 'approved' }]}
              attendingState="graduate"
              isPopular
              isReview
            />
          </Row>
        </Column>
      ),
    },
    {
      name: 'Divider',
      // The first divider keeps its default width of 1 and stands between the words; the second
      // keeps its default height of 1 and spans the column.
      render: () => (
        <Column style={list}>
          <Row style={row}>
            <CText>서울대학교</CText>
            <Divider height={10} />
            <CText>재학</CText>
          </Row>
          <Divider width="100%" />
        </Column>
      ),
    },
    {
      name: 'DegreeBar',
      // One bar for each band: without a value 36.5 degrees, `middle`, filled to 55% and so ending
      // under the marker; 42.3 is `high` at about 74%; 31 is `low` at about 37%.
      render: () => (
        <Column style={list}>
          <DegreeBar title="상담과 시범과외" />
          <DegreeBar title="수업과 마무리" value={42.3} />
          <DegreeBar title="수업과 마무리" value={31} />
        </Column>
      ),
    },
    {
      name: 'NumberBadge',
      render: () => (
        <Row style={row}>
          <NumberBadge number={1} />
          <NumberBadge isLarge number={2} />
        </Row>
      ),
    },
    { name: 'ProgressBar', render: () => <ProgressBar rate={0.4} /> },
    {
      name: 'AuthFlag, AuthIcon, IconFlag',
      // The last flag gives no `icon`, so it falls back to the default glyph in the label's
      // colour.
      render: () => (
        <Row style={row}>
          <AuthFlag isAuth />
          <AuthFlag />
          <AuthIcon isAuth />
          <IconFlag label="심사중" color={Color.VelmosOrange} />
        </Row>
      ),
    },
    {
      name: 'HyperLinkTextContainer',
      // The text is a child of `CText`, so the container has to go down into an element to find
      // it. It holds an address with a query and one without a scheme in brackets, both for
      // `linkPieces` to cut out.
      render: () => (
        <HyperLinkTextContainer>
          <CText>수업 자료는 https://example.com/lesson?id=3 에 있어요. (www.example.com)</CText>
        </HyperLinkTextContainer>
      ),
    },
  ],
} satisfies GallerySection;
