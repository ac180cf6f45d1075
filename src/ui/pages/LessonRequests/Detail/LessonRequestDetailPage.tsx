/*
 * Shows one lesson request as a full page, with the actions that fit the viewer. The screen params
 * give the id, `useShownRequest` turns it into a record, and comparing the owner's id with the
 * viewer's steers the header menu, the reviews query, the completeness section and the bottom bar.
 * Two records matter here: `known` may be a thinner one from a list and is enough to draw the
 * body, while `request` is the detailed one that the buttons wait for. The hooks stand above the
 * early returns because React needs them called in the same order on each render.
 */
import { useEffect } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { isOpen } from '@/rules/request';
import { useReviews } from '@/state/hooks/useReviews';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { HeaderRight } from '@/ui/components/header/HeaderRight';
import { ShareButton } from '@/ui/components/header/ShareButton';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageView } from '@/ui/components/layout/PageView';
import { Row } from '@/ui/components/layout/Row';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { ContextMenu } from '@/ui/components/menu/ContextMenu';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { useGoesWhenBlocked } from '@/ui/hooks/useGoesWhenBlocked';
import { REPORTED, useMemberActions } from '@/ui/hooks/useMemberActions';
import { sameId } from '@/utils/ids';
import { getSHARING_WEB_URL_REQUEST_DETAIL } from '@/utils/webAddresses';

import { LessonRequestDetail } from '../Body/LessonRequestDetail';
import { useRequestActions } from '../shared/useRequestActions';
import { bottomBarOf } from './bottomBar';
import { BottomButtons } from './BottomButtons';
import { CompletenessSection } from './CompletenessSection';
import { useConversation } from './useConversation';
import { useExtraConditions } from './useExtraConditions';
import { useOffer } from './useOffer';
import { useShownRequest } from './useShownRequest';

export default function LessonRequestDetailPage() {
  const navigation = useAppNavigation();
  const params = useScreenParams<'LessonRequestDetailPage'>();
  const { user: viewer, isTutor } = useLoginUser({ required: false });
  const { toast, showToast } = usePageToast();

  const requestId = params.lessonRequest?.id;
  // No initial record is handed over, so before the server answers `known` can come from nowhere
  // but the shared records.
  const shown = useShownRequest(requestId, viewer?.id);
  const { request, known, missing, isMissing, isLoaded, reload } = shown;
  // Taken from `known`, so that ownership is settled while the detailed record is still on its
  // way.
  const isOwner = sameId(viewer?.id, known?.user?.id);
  const { data: written } = useReviews({
    requestId: request?.id,
    userId: viewer?.id,
    needHidden: !isOwner,
  });

  const { askToClose, askToReopen, lift } = useRequestActions(showToast);
  // `request` is undefined until the details are there, and the functions from this hook and the
  // next two do nothing useful before that. `reload` lets the first two fetch the request again
  // once they have changed it on the server.
  const openExtraConditions = useExtraConditions(request, !!params.isCreated, reload, showToast);
  const startOffer = useOffer(request, reload, showToast);
  const showConversation = useConversation(request);
  const owner = request?.user;
  // Without `isBlock`: who is blocked already stays so.
  const member = owner && { id: owner.id, userRole: owner.userRole ?? 'tutee' };
  const { askToBlock, report } = useMemberActions(member, {
    onBlocked() {
      // The screen that opened this page may have passed `removeUser` to drop the member from its
      // own list. It is called before going back, so that list is already told when it comes into
      // view.
      params.removeUser?.(String(owner?.id), owner?.nickname ?? '');
      navigation.goBack();
    },
    onReported: () => showToast(REPORTED),
    showToast,
  });

  useGoesWhenBlocked(request?.user);

  // Depends on the whole params object, not on the flag: after a second edit `isModified` is true
  // as before, and a fresh params object is what makes the toast appear again.
  useEffect(() => {
    if (params.isModified) showToast('공고가 수정되었습니다.');
  }, [params, showToast]);

  // This test comes first because a request the server no longer has should not be drawn from what
  // a list remembers.
  if (!requestId || isMissing) return <MissingPage />;
  // Without a viewer or a record there is just the titled page, with the failure on it if loading
  // has failed. Below this point both values are defined.
  if (!known || !viewer) {
    return (
      <PageView title={params.title} style={styles.page}>
        {missing && <NotLoaded {...missing} title="공고를 불러오지 못했어요" />}
      </PageView>
    );
  }

  // A record may carry its grade as a plain id or as a nested object, and the form gets plain ids.
  // With no `lessonGradeId` and a `lessonGrade` of id 7, the form receives 7.
  const openEditor = () =>
    navigation.navigate('LessonRequestFormPage', {
      lessonRequest: {
        ...known,
        lessonGradeId: known.lessonGradeId || known.lessonGrade?.id,
        lessonGradeDepartmentId: known.lessonGradeDepartmentId || known.lessonGradeDepartment?.id,
      },
    });
  // The owner sees this menu while the request is open; once it is closed, the way on is the
  // reopen button of the bottom bar.
  const ownerMenu = [
    { name: '공고 수정', onPress: openEditor },
    { name: '상세조건 추가', onPress: openExtraConditions },
    { name: '공고 마감', onPress: () => askToClose(known, '공고마감') },
  ];
  const visitorMenu = [
    { name: '차단', onPress: askToBlock },
    { name: '신고', onPress: report },
  ];

  // The header stays empty until the details are loaded, whereas the body is drawn from `known` at
  // once and told that it is loading. The bar gets its kind from `bottomBarOf`, and one callback
  // for each action. Offering again passes on the agreement to safe payment stored with the
  // earlier offer, so a tutor who gave it is not asked a second time; a first offer starts with
  // nothing given.
  return (
    <PageView title={params.title} toast={toast} toastPosition={{ b: 60 }} style={styles.page}>
      <HeaderRight dependency={[viewer.id, request, isLoaded]}>
        {request && isLoaded && isOwner && isOpen(known) && <ContextMenu menus={ownerMenu} />}
        {request && isLoaded && !isOwner && (
          <Row style={styles.header}>
            <ShareButton size={28} address={getSHARING_WEB_URL_REQUEST_DETAIL(requestId)} />
            <ContextMenu menus={visitorMenu} />
          </Row>
        )}
      </HeaderRight>
      <LessonRequestDetail
        lessonRequest={known}
        isLoading={!request}
        lessonReviews={written?.reviews}
        lessonMatchings={written?.matchings}
        onReviewChanged={params.onReviewChanged}
        reviewID={params.reviewID}
      />
      {request && isOwner && (
        <CompletenessSection degree={request.extraProfile?.degree} onPress={openExtraConditions} />
      )}
      {request && (
        <BottomButtons
          bar={bottomBarOf(request, { isOwner, isTutor })}
          onReopen={() => askToReopen(request)}
          onLift={() => void lift(request)}
          onShowOffers={() => navigation.navigate('ChatTab', { requestId: request.id })}
          onOffer={() => startOffer({})}
          onOfferAgain={() => startOffer({ safePayment: request.offer?.isEscrowAgreed })}
          onShowConversation={showConversation}
        />
      )}
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  header: Style({ g: 8 }),
};
