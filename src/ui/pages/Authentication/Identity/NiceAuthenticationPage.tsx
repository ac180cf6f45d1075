/*
 * Runs the phone identity check in a web view and reports its result to the screen that opened it.
 * A query fetches values for this visit and turns them into a form page, a script in the web view
 * posts the text of the last page back, and finish reads it. A success closes the page only after
 * profileChanged confirms it, while a failure shows a toast first. A failed load or confirmation
 * brings up a retry panel.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { links } from '@/platform/links';
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { WebPage } from '@/platform/webview';
import { UserApiService } from '@/services/UserApiService';
import { settings } from '@/settings';
import { profileChanged } from '@/state/changes/profile';
import { refused } from '@/state/queries/refused';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { PageIndicator } from '@/ui/components/loaders/PageIndicator';
import { UnopenedPage } from '@/ui/components/loaders/UnopenedPage';
import { TIME_TO_READ } from '@/ui/components/toast/timeToRead';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { formPage, readLastPage, resultScript } from '@/ui/components/web/handOver';

import {
  type CheckValues,
  isReturnPage,
  type NiceAuthResult,
  readResult,
  returnAddress,
  toForm,
} from './identityForm';

const AFTER_CLOSING = 100;
/**
 * Source text of an expression that is evaluated inside the web page, which is why the values are
 * put in as JSON literals. It ignores the query, so the return address matches with or without
 * one.
 */
const isEnd = `location.origin + location.pathname === ${JSON.stringify(returnAddress)}
  || ${JSON.stringify(settings.identityCheck.returnHosts)}.indexOf(location.host) >= 0`;

/**
 * Lives outside the component, so the count goes on when the page is opened again.
 */
let visits = 0;

/** Proves by phone who the member is, or who the child. */
export default function NiceAuthenticationPage() {
  const navigation = useAppNavigation();
  const { authChild = false, onComplete } = useScreenParams<'NiceAuthenticationPage'>();
  const { user, isFetching: isLoadingUser } = useLoginUser({ required: false });
  const { toast, showToast } = usePageToast();
  const isDone = useRef(false);
  // The values serve one check.
  const [visit] = useState(() => ++visits);
  const userId = user?.id;
  const [isUnreachable, setUnreachable] = useState(false);
  const {
    data: html,
    missing,
    isFetching,
    refetch,
  } = useSyncQuery<string>(
    ['GetNiceData', userId, visit],
    async ({ signal }) => {
      const values = await UserApiService.GetIdentityCheck(
        { userId: userId!, authChild, returnurl: returnAddress },
        signal,
      );
      if (!values.isSuccess || !values.encData) return refused(values);
      return formPage(settings.identityCheck.page, toForm(values as CheckValues));
    },
    { enabled: userId !== undefined, gcTime: 0, staleTime: Infinity },
  );

  // Called without a result, it only goes back and onComplete is never run.
  const close = (result?: NiceAuthResult) => {
    navigation.goBack();
    // What the answer opens must not take this page's place in the browser's history, which counts
    // the pages of the check, too.
    if (result) setTimeout(() => onComplete?.(result), AFTER_CLOSING);
  };
  // What the check has found counts once the server's record of the member tells it, too.
  const [passed, setPassed] = useState<NiceAuthResult>();
  // If the profile could not be confirmed, the result is kept in passed, which also brings up the
  // retry panel.
  async function confirm(result: NiceAuthResult) {
    if (await profileChanged()) close(result);
    else setPassed(result);
  }
  function finish(text: string) {
    // The last page may report more than once, but only the first message counts.
    if (isDone.current) return;
    isDone.current = true;
    const result = readResult(text);
    if (result?.isSuccess) return confirm(result);
    const reason = result?.systemMessage;
    showToast(reason || '잠시 후 다시 시도해 주세요.(500)');
    // Waits so that the toast can be read. The caller gets the failed result only when it carried
    // a message.
    setTimeout(() => close(reason ? result : undefined), TIME_TO_READ);
  }
  async function retry() {
    // A check that has passed is not repeated; only the confirmation is tried again.
    if (passed) return confirm(passed);
    const { isSuccess } = await refetch();
    if (isSuccess) setUnreachable(false);
  }

  const isLoading = isFetching || isLoadingUser;
  return (
    <PageView title="휴대폰 본인인증" style={Layout.noPadding} toast={toast}>
      {!!html && (
        <WebPage
          html={html}
          cacheEnabled={false}
          script={resultScript(isEnd)}
          onLoadEnd={(isReached) => setUnreachable(!isReached)}
          onAppAddress={(address) => void links.openOtherApp(address, settings.identityCheck.apps)}
          onMessage={(message, sender) => {
            const page = readLastPage(message, sender);
            // The sender's address is tested here again before its text is believed.
            if (page && isReturnPage(page.address)) void finish(page.text);
          }}
        />
      )}
      {isLoading && <PageIndicator />}
      {!isLoading && (passed || isUnreachable || missing?.hasFailed) && (
        <View style={StyleSheet.absoluteFill}>
          {missing?.refusal ? <NotLoaded {...missing} /> : <UnopenedPage onRetry={retry} />}
        </View>
      )}
    </PageView>
  );
}
