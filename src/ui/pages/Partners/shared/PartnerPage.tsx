/*
 * Lays out the common frame of a partner page: a wide banner and the sections scroll together,
 * while the footer sits outside the scroll view and so stays in place. The caller supplies the
 * sections, the footer and, if it needs them, a toast and a ref through which it can scroll the
 * page.
 */
import type { ReactNode, Ref } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { Color, Layout, Style } from '@/theme';
import { WidePicture } from '@/ui/components/guides/parts';
import type { SizedImageProps } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';
import type { PageToast } from '@/ui/components/toast/usePageToast';

interface Props {
  banner: SizedImageProps['source'];
  toast?: PageToast;
  scroller?: Ref<ScrollViewInstance>;
  /** Stays below the page. */
  footer: ReactNode;
  /** Sections. */
  children: ReactNode;
}

/** What a partner offers to tutors. */
export const PartnerPage = ({ banner, toast, scroller, footer, children }: Props) => (
  <PageView toast={toast} toastPosition={toastPosition} style={Layout.noPadding}>
    <ScrollView ref={scroller} style={styles.page} contentContainerStyle={styles.content}>
      <WidePicture source={banner} ratio={1125 / 723} />
      {children}
    </ScrollView>
    <Column style={styles.footer}>{footer}</Column>
  </PageView>
);

/**
 * Kept outside the component, so each render passes the same object. The offset lifts the toast
 * off the page's edge, where the footer is.
 */
const toastPosition = { b: 60 };
const styles = {
  page: { backgroundColor: Color.Grayscale_1 },
  content: Style({ g: 8 }),
  footer: Style({ px: 16, py: 8, g: 8, bt: 1, bColor: Color.Grayscale_2 }),
};
