import { useScreenParams } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { PageView } from '@/ui/components/layout/PageView';

import { RequestFormView } from './RequestFormView';

/** A new lesson request, or changes to one of the member's own. */
export default function LessonRequestFormPage() {
  const { lessonRequest } = useScreenParams<'LessonRequestFormPage'>();
  const { user } = useLoginUser();
  const request = typeof lessonRequest === 'object' ? lessonRequest : undefined;
  const title = `과외 모집공고 ${request?.id ? '수정' : '등록'}`;
  // The form starts with what the member's record says.
  if (!user) return <PageView title={title} />;
  return <RequestFormView title={title} request={request} user={user} />;
}
