/*
 * Draws the requester's two temperatures as bars and provides the tappable title that other
 * sections share. The section registers its view through `holds` under the same name its title
 * uses, which ties the bubble to that view's width.
 */
import type { Requester } from '@/records/request';
import { Color, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { DegreeBar } from '@/ui/components/labels/DegreeBar';
import { Text } from '@/ui/components/native';
import { Section } from '@/ui/components/layout/Section';

import { type BodyTooltips, Explained, holds, type TooltipName } from '../tooltips';

interface TitleProps {
  tips: BodyTooltips;
  name: TooltipName;
  /**
   * A plain string, since it is placed inside a single text component.
   */
  children: string;
}

/** A title that explains itself when tapped. */
export const ExplainedTitle = ({ tips, name, children }: TitleProps) => (
  <Explained tips={tips} name={name}>
    <Text style={title}>{children}</Text>
    <VectorIcon name="information-circle-outline" size={18} color={Color.Grayscale_5} />
  </Explained>
);

/** The requester's reputation, in degrees. */
export const Temperatures = ({
  requester,
  tips,
}: {
  /**
   * May be absent; both bars are then drawn with an undefined value.
   */
  requester?: Requester;
  tips: BodyTooltips;
}) => (
  <Section level={2} ref={holds(tips, 'temperature')}>
    <ExplainedTitle tips={tips} name="temperature">
      평판온도
    </ExplainedTitle>
    <DegreeBar title="상담과 시범과외" value={requester?.temperatureChat} />
    <DegreeBar title="수업과 마무리" value={requester?.temperatureLesson} />
  </Section>
);

/**
 * Stands below the components that use it. That works because they read it when they render, after
 * the module has run to its end.
 */
const title = Style({ t: 'h2-b', tColor: Color.Grayscale_9 });
