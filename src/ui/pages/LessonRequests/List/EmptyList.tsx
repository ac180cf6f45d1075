/*
 * Draws the empty notice of the request lists with one fixed picture.
 */
import { AppAssets } from '@/theme/assets';
import { EmptyView } from '@/ui/components/lists/EmptyView';

export const EmptyList = (props: { title: string; text?: string }) => (
  <EmptyView picture={AppAssets.images.illustration._80.no_request} {...props} />
);
