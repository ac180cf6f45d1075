import { ExtraProfileForm } from './ExtraProfileForm';
import { useExtraProfile } from './useExtraProfile';

/** The extra conditions of one request, all on one page. */
export default function LessonRequestDetailFormPage() {
  const { profile, isLoading } = useExtraProfile();
  return <ExtraProfileForm key={String(isLoading)} stored={profile} />;
}
