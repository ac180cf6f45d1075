/*
 * Draws one request as a card with its title, subject line, tags and whatever the caller puts
 * below. Tags come in a fixed order: escrow first, then the state if the request is open, then the
 * texts from tagsOf. Both the card and its title open the detail page with the full request.
 */
import { memo, type ReactNode } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonRequest } from '@/records/request';
import { isOpen } from '@/rules/request';
import { Color, Radius, Style } from '@/theme';
import { PressArea } from '@/ui/components/buttons/PressArea';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

import { EscrowTag, StateTag } from '../shared/StateTag';
import { subjectLine, tagsOf } from './texts';

interface Props {
  lessonRequest: LessonRequest;
  /**
   * Drawn inside the press area, after the tags. The open list puts its buttons here; the closed
   * list leaves it out.
   */
  children?: ReactNode;
}

/** One of the member's own requests; a tap opens it. */
export const RequestCard = memo(function RequestCard({ lessonRequest, children }: Props) {
  const navigation = useAppNavigation();
  const subjects = subjectLine(lessonRequest);
  // Shared by the card and its title: the card has the role of a group, so the title is what
  // assistive technology meets as the button.
  const open = () => navigation.navigate('LessonRequestDetailPage', { lessonRequest });
  return (
    <PressArea role="group" aria-label={lessonRequest.title} style={styles.card} onPress={open}>
      <Text role="button" style={styles.title} onPress={open}>
        {lessonRequest.title}
      </Text>
      {!!subjects && <Text style={styles.subjects}>{subjects}</Text>}
      <Row style={styles.tags}>
        {lessonRequest.paymentMethod === 'escrow' && <EscrowTag />}
        {isOpen(lessonRequest) && <StateTag state={lessonRequest.requirementState} />}
        {tagsOf(lessonRequest).map((tag) => (
          <Label key={tag} title={tag} />
        ))}
      </Row>
      {children}
    </PressArea>
  );
});

const styles = {
  card: Style({ p: 16, r: Radius.lg, bgColor: Color.White }),
  title: Style({ t: 'h3-b', tColor: Color.Grayscale_9 }),
  subjects: Style({ t: 'b2-r', mt: 4, tColor: Color.Grayscale_7 }),
  tags: Style({ wrap: true, g: 4, mt: 8 }),
};
