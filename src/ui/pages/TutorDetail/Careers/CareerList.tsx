import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { View } from 'react-native';

import { Color, Style } from '@/theme';
import { TabFlashList, TabScrollView } from '@/ui/layouts/TabView';

import { ExplainedTitle } from '../Body/ExplainedTitle';
import { EmptyTab, END_HEIGHT } from '../Body/TabBlocks';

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

/** From this many on only those in view are drawn. */
const MANY = 5;

const End = () => <View style={end} />;

export function CareerList<Career>(props: Props<Career>) {
  const { careers, top, heading, empty, renderCareer } = props;
  if (!careers.length) {
    return (
      <TabScrollView>
        {top}
        <EmptyTab icon="no_career">{empty}</EmptyTab>
      </TabScrollView>
    );
  }
  const header = (
    <View style={raised}>
      {top}
      {heading}
    </View>
  );
  if (careers.length < MANY) {
    return (
      <TabScrollView>
        {header}
        {careers.map((career, index) => (
          <View key={index}>{renderCareer(career)}</View>
        ))}
        <End />
      </TabScrollView>
    );
  }
  return (
    <TabFlashList
      data={careers}
      renderItem={({ item }) => renderCareer(item)}
      ListHeaderComponent={header}
      ListHeaderComponentStyle={raised}
      ListFooterComponent={End}
    />
  );
}

// The explanation of the heading hangs over the careers.
const raised = { zIndex: 1 };
const heading = Style({ px: 16, pt: 24 });
const end = Style({ h: END_HEIGHT, bgColor: Color.White });
