import { useScreenParams } from '@/platform/navigation';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';

import { ExtraProfileForm } from './ExtraProfileForm';
import { useExtraProfile } from './useExtraProfile';

/** The extra conditions of one request, all on one page. */
export default function LessonRequestDetailFormPage() {
  const { requestId } = useScreenParams<'LessonRequestDetailFormPage'>();
  const { profile, missing } = useExtraProfile();
  if (!requestId) return <MissingPage />;
  if (profile) return <ExtraProfileForm stored={profile} />;
  // An empty form would erase what is stored.
  return (
    <PageView title="상세 조건">
      {missing && <NotLoaded {...missing} title="상세 조건을 불러오지 못했어요" />}
    </PageView>
  );
}
