/*
 * Puts together the page of one request from sections that scroll as a whole. The signed-in user
 * is read here and passed down as `isOwner`, `isTutor` and `hasViewer`, while `tips` and `forms`
 * are made once so that the sections which need them share the same ones. During loading the
 * header stands above placeholder rows and the other sections aren't mounted. `Reviews` reports
 * positions back up, and from these the page scrolls to the review named by `reviewID`.
 */
import { useEffect, useRef, useState } from 'react';
import { type ScrollView as NativeScrollView, View } from 'react-native';

import type { LessonMatching } from '@/records/matching';
import type { LessonRequest } from '@/records/request';
import type { LessonReview } from '@/records/review';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { LoadingRows } from '@/ui/components/loaders/LoadingRows';
import { ScrollView } from '@/ui/components/native';
import { type Id, sameId } from '@/utils/ids';

import { EscrowNotice } from './EscrowNotice';
import { MemberInfo } from './MemberInfo';
import { RequestContents } from './RequestContents';
import { RequesterHeader } from './RequesterHeader';
import { CounterpartBox } from './reviews/CounterpartBox';
import { Reviews } from './reviews/Reviews';
import { Temperatures } from './reviews/Temperatures';
import { useReviewForms } from './reviews/useReviewForms';
import { StudentInfo } from './StudentInfo';
import { useBodyTooltips } from './tooltips';
import { VerificationBanner } from './VerificationBanner';

export interface LessonRequestDetailProps {
  lessonRequest: LessonRequest;
  /** What a list tells of the request is all that is known yet. */
  isLoading?: boolean;
  /** The reviews that the page loaded; the request brings those that are shown. */
  lessonReviews?: LessonReview[];
  /** The deals between the viewer and the requester. */
  lessonMatchings?: LessonMatching[];
  /**
   * Passed to `useReviewForms` and not called here.
   */
  onReviewChanged?: (review: LessonReview) => void;
  /** The review to scroll to. */
  reviewID?: Id;
}

/** A request in full, for its owner, for tutors and for whoever is not signed in. */
export function LessonRequestDetail({
  lessonRequest: request,
  isLoading,
  lessonMatchings: matchings = [],
  onReviewChanged,
  reviewID,
}: LessonRequestDetailProps) {
  // Signing in isn't required, so `viewer` may be undefined, and what depends on it has to cope
  // with that.
  const { user: viewer, isTutor } = useLoginUser({ required: false });
  const tips = useBodyTooltips(isTutor);
  const forms = useReviewForms({ request, matchings, onReviewChanged });

  const scroll = useRef<React.ComponentRef<typeof NativeScrollView>>(null);
  // Both positions start at 0, which stands for not yet measured. They stay so during loading, as
  // `Reviews` is mounted only afterwards.
  const [sectionTop, setSectionTop] = useState(0);
  const [reviewTop, setReviewTop] = useState(0);
  // Waits until both positions have arrived, in whichever order, since scrolling with one alone
  // would stop at the wrong place. The review's position counts from the top of its section, so
  // the two are added: a section at 900 with the review at 240 scrolls to 1140. A later change of
  // either position scrolls again.
  useEffect(() => {
    if (reviewID && sectionTop && reviewTop) {
      scroll.current?.scrollTo({ x: 0, y: sectionTop + reviewTop });
    }
  }, [reviewID, sectionTop, reviewTop]);

  const requester = request.user;
  // Ownership opens the parts meant for the requester alone, such as the banner. That also needs
  // `isAuth` to be exactly `false`: where it is missing, as with a request known only in part, the
  // banner stays away.
  const isOwner = sameId(viewer?.id, requester?.id);
  return (
    <ScrollView ref={scroll} style={styles.page} contentContainerStyle={styles.sections}>
      {isOwner && requester?.isAuth === false && <VerificationBanner />}
      <RequesterHeader request={request} isLoading={isLoading} />
      {isLoading ? (
        <View style={styles.loading}>
          <LoadingRows shape="text" />
        </View>
      ) : (
        <>
          {requester && (
            <MemberInfo requester={requester} isOwner={isOwner} hasViewer={!!viewer} tips={tips} />
          )}
          <StudentInfo request={request} />
          {request.paymentMethod === 'escrow' && <EscrowNotice isTutor={isTutor} />}
          <RequestContents request={request} />
          <CounterpartBox request={request} matchings={matchings} forms={forms} />
          <Temperatures requester={requester} tips={tips} />
          <Reviews
            request={request}
            tips={tips}
            reviewID={reviewID}
            OpenReviewFormPage={forms.OpenReviewFormPage}
            onSectionPosition={setSectionTop}
            onReviewPosition={setReviewTop}
          />
        </>
      )}
    </ScrollView>
  );
}

const styles = {
  page: Style({ layout: ['fit'], bgColor: Color.Grayscale_1 }),
  sections: Style({ g: 8 }),
  loading: { backgroundColor: Color.White },
};
