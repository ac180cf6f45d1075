/*
 * Shows in place of an empty result which of two searches found nothing, with its own picture and
 * title, and suggests setting the filters again.
 */
import { AppAssets } from '@/theme/assets';

import { EmptyView } from '../lists/EmptyView';

/**
 * Read once when the module loads. `no_request` goes with the list of requests,
 * `no_request_teacher` with the other.
 */
const { no_request, no_request_teacher } = AppAssets.images.illustration._80;

/** Stands in a list whose search found nothing. */
export const EmptyReslutView = ({ fromRequestList }: { fromRequestList: boolean }) => (
  <EmptyView
    picture={fromRequestList ? no_request : no_request_teacher}
    title={fromRequestList ? '검색된 과외 모집공고가 없어요!' : '검색된 선생님 소개서가 없어요!'}
    text="필터를 다시 설정해보세요."
  />
);
