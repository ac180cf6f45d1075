/*
 * Gives both career tabs one frame around TabRows: optional content on top, a heading, the rows,
 * and a replacement when there are none. TabRows decides how the rows are drawn and when the
 * replacement is used.
 */
import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { View } from 'react-native';

import type { Missing } from '@/state/queries/useSyncQuery';
import { Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { ExplainedTitle } from '@/ui/components/tooltip/ExplainedTitle';

import { TabRows } from '../Body/TabRows';

interface Props<Career> {
  careers?: Career[];
  missing?: Missing;
  /** Above the heading, also without careers. */
  top?: ReactNode;
  /**
   * Left out while there are no careers, so a count inside it never reads zero.
   */
  heading: ReactNode;
  empty: string;
  renderCareer: (career: Career) => ReactElement;
}

export const CareerHeading = (props: ComponentProps<typeof ExplainedTitle>) => (
  <View style={heading}>
    <ExplainedTitle {...props} />
  </View>
);

/**
 * An absent list counts as empty. With no rows, missing picks the failure notice over the plain
 * empty text; with rows present it has no effect. The comma after the type parameter keeps TSX
 * from reading it as a tag.
 */
export const CareerList = <Career,>({ careers = [], missing, ...props }: Props<Career>) => (
  <TabRows
    rows={careers}
    header={
      <>
        {props.top}
        {careers.length > 0 && props.heading}
      </>
    }
    empty={
      missing ? (
        <NotLoaded {...missing} title="경력을 불러오지 못했어요" />
      ) : (
        <EmptyView picture={AppAssets.images.illustration._80.no_career} title={props.empty} />
      )
    }
    renderRow={props.renderCareer}
  />
);

const heading = Style({ px: 16, pt: 24 });
