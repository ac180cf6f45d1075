import { PageView } from '@/ui/components/layout/PageView';
import { UnopenedPage } from '@/ui/components/loaders/UnopenedPage';

import { ExtraProfileForm } from './ExtraProfileForm';
import { useExtraProfile } from './useExtraProfile';

/** The extra conditions of one request, all on one page. */
export default function LessonRequestDetailFormPage() {
  const { profile, isLoading, retry } = useExtraProfile();
  // Nothing can be typed yet that the stored record would then replace.
  if (isLoading) return <PageView title="상세 조건" />;
  // After a reload nothing is known but the request: an empty form would erase what is stored.
  if (!profile) return <UnopenedPage onRetry={retry} />;
  return <ExtraProfileForm stored={profile} />;
}
