import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { View } from 'react-native';

import { Style } from '@/theme';
import { ExplainedTitle } from '@/ui/components/tooltip/ExplainedTitle';

import { EmptyTab } from '../Body/TabBlocks';
import { TabRows } from '../Body/TabRows';

interface Props<Career> {
  careers: Career[];
  /** Above the heading, also without careers. */
  top?: ReactNode;
  heading: ReactNode;
  empty: string;
  renderCareer: (career: Career) => ReactElement;
}

export const CareerHeading = (props: ComponentProps<typeof ExplainedTitle>) => (
  <View style={heading}>
    <ExplainedTitle {...props} />
  </View>
);

export const CareerList = <Career,>(props: Props<Career>) => (
  <TabRows
    rows={props.careers}
    header={
      <>
        {props.top}
        {props.careers.length > 0 && props.heading}
      </>
    }
    empty={<EmptyTab icon="no_career">{props.empty}</EmptyTab>}
    renderRow={props.renderCareer}
  />
);

const heading = Style({ px: 16, pt: 24 });
