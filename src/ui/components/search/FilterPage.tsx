import type { ReactNode } from 'react';

import { Layout, Style } from '@/theme';

import { PageView } from '../layout/PageView';
import { ScrollView } from '../native';
import type { PageToast } from '../toast/usePageToast';
import { FilterButtonFooter } from './FilterButtonFooter';

export interface FilterPageProps {
  title?: string;
  /** What the main button says. */
  action?: string;
  onReset: () => void;
  onComplete: () => void;
  toast?: PageToast;
  /** The rows: a `ListButton` for each filter. */
  children: ReactNode;
}

/** A page on which filters are set, and handed over together. */
export const FilterPage = ({
  title = '필터 설정',
  action = '필터 설정 완료',
  onReset,
  onComplete,
  toast,
  children,
}: FilterPageProps) => (
  <PageView title={title} style={page} toast={toast} toastPosition={{ b: 60 }}>
    <ScrollView style={Layout.fit}>{children}</ScrollView>
    <FilterButtonFooter title={action} onPress={onComplete} onReset={onReset} />
  </PageView>
);

const page = Style({ p: 0 });
