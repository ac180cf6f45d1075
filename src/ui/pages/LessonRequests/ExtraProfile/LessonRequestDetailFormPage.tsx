import { PageView } from '@/ui/components/layout/PageView';

import { ExtraProfileForm } from './ExtraProfileForm';
import { useExtraProfile } from './useExtraProfile';

/** The extra conditions of one request, all on one page. */
export default function LessonRequestDetailFormPage() {
  const { profile, isLoading } = useExtraProfile();
  // Nothing can be typed yet that the stored record would then replace.
  if (isLoading) return <PageView title="상세 조건" />;
  return <ExtraProfileForm stored={profile} />;
}
