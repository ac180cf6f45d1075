import { useScreenParams } from '@/platform/navigation';
import { MissingPage } from '@/ui/components/layout/MissingPage';

import { JournalFormView } from './JournalFormView';

/** After a lesson its tutor tells the parent how it went. */
export default function WriteSessionReportPage() {
  const { classItem, ...params } = useScreenParams<'WriteSessionReportPage'>();
  if (classItem?.id === undefined) return <MissingPage />;
  return <JournalFormView classItem={classItem} {...params} />;
}
