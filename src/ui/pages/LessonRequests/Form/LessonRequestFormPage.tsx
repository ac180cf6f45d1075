import { useScreenParams } from '@/platform/navigation';
import type { LoginUser } from '@/records/user';
import { useLoginUser } from '@/state/session/useLoginUser';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import type { Id } from '@/utils/ids';

import { useShownRequest } from '../Detail/useShownRequest';
import { RequestFormView } from './RequestFormView';

interface StoredProps {
  title: string;
  id: Id;
  user: LoginUser;
}

/** After a reload the page knows no more than which request it changes. */
function StoredRequestForm({ id, ...props }: StoredProps) {
  const { request, missing, isMissing } = useShownRequest(id, props.user.id);
  if (isMissing) return <MissingPage />;
  return request ? (
    <RequestFormView {...props} request={request} />
  ) : (
    <PageView title={props.title}>
      {missing && <NotLoaded {...missing} title="공고를 불러오지 못했어요" />}
    </PageView>
  );
}

/** A new lesson request, or changes to one of the member's own. */
export default function LessonRequestFormPage() {
  const { lessonRequest } = useScreenParams<'LessonRequestFormPage'>();
  const { user } = useLoginUser();
  const request = typeof lessonRequest === 'object' ? lessonRequest : undefined;
  const title = `과외 모집공고 ${request?.id ? '수정' : '등록'}`;
  // The form starts with what the member's record says.
  if (!user) return <PageView title={title} />;
  if (request?.id && Object.keys(request).length === 1) {
    return <StoredRequestForm key={request.id} title={title} id={request.id} user={user} />;
  }
  // Changes to one request must not be saved to another.
  return <RequestFormView key={request?.id} title={title} request={request} user={user} />;
}
