/*
 * Puts the introduction of a level's card above a button that orders it. `useNameCard` supplies
 * the details, the reason they are missing and the press; the introduction needs only the level
 * and so shows before any of these arrive. Where loading failed without a refusal, a button to
 * load again takes the place of the order.
 */
import { useScreenParams } from '@/platform/navigation';
import { Color, Layout, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { CardIntroduction } from './CardIntroduction';
import { useNameCard } from './useNameCard';

/** Presents the printed name card of a level, and takes orders for it. */
export default function ApplyForNameCardPage() {
  const params = useScreenParams<'ApplyForNameCardPage'>();
  // A link brings a text.
  const level = params.level === undefined ? undefined : Number(params.level);
  const { toast, showToast } = usePageToast();
  // A level of '3' arrives here as 3, and a missing one as undefined, which `Number` would have
  // turned into NaN.
  const { detail, missing, press } = useNameCard(level, showToast);
  return (
    <PageView title="명함 신청" toast={toast} toastPosition={{ b: 60 }} style={Layout.noPadding}>
      <ScrollView style={Layout.fit}>
        <CardIntroduction level={level} />
      </ScrollView>
      {detail?.showButton && (
        <TextButton
          title={detail.didApply ? '명함 신청완료' : '명함 신청하기'}
          buttonColor={detail.didApply ? Color.ZuzodiRizuz_L1 : Color.ZuzodiRizuz}
          style={button}
          onPress={press}
        />
      )}
      {missing?.hasFailed && !missing.refusal && (
        <TextButton
          title="신청 정보 다시 불러오기"
          {...outline}
          style={button}
          onPress={() => void missing.reload()}
        />
      )}
    </PageView>
  );
}

/**
 * Shared by both buttons, so the one for loading again sits just where the order button would.
 */
const button = Style({ px: 16, py: 10 });
