import { Style } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { Text } from '@/ui/components/native';

/** Holds the place of a gallery to which nothing leads yet. */
export default function TutorSalonPage() {
  return (
    <PageView>
      <Text style={Style({ t: 'b1-r' })}>선생님 갤러리</Text>
    </PageView>
  );
}
