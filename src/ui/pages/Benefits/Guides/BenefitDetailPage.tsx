import { useCheckedParams } from '@/platform/navigation';
import { Layout } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';

/** Shows what its opener has made, from edge to edge. */
export default function BenefitDetailPage() {
  const { title, contents } = useCheckedParams<'BenefitDetailPage'>('title');
  return (
    <PageView title={title} style={Layout.noPadding}>
      <ScrollView>{contents}</ScrollView>
    </PageView>
  );
}
