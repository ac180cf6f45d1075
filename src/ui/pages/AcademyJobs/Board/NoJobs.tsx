/*
 * Gives the job lists their empty view: one fixed picture with the caller's title.
 */
import { AppAssets } from '@/theme/assets';
import { EmptyView } from '@/ui/components/lists/EmptyView';

export const NoJobs = ({ title }: { title: string }) => (
  <EmptyView picture={AppAssets.images.illustration._80.no_request} title={title} />
);
