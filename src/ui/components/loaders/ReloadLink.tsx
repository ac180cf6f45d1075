import type { Missing } from '@/state/queries/useSyncQuery';

import { UnderlineTextButton } from '../buttons/UnderlineTextButton';

/** Stands in the place of a figure that could not be loaded. */
export const ReloadLink = ({ hasFailed, reload }: Partial<Missing>) =>
  hasFailed && <UnderlineTextButton title="다시 불러오기" onPress={() => void reload?.()} />;
