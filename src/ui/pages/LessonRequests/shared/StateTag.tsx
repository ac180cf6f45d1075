import type { RequestRequirementState } from '@/records/request';
import { Color } from '@/theme';
import { Label } from '@/ui/components/labels/Label';

const tags = {
  needed: { title: '과외급함', fontColor: Color.ZidudiVov, color: Color.ZidudiVov_L3 },
  thinking: { title: '생각중', fontColor: Color.VelmosBlue, color: Color.VelmosBlue_L3 },
  not_needed: { title: '생각없음' },
};

/** How much the member looks for a tutor; nothing for a state that the app doesn't know. */
export function StateTag({ state }: { state?: RequestRequirementState }) {
  return state && Object.hasOwn(tags, state) ? <Label {...tags[state]} /> : null;
}

export const EscrowTag = () => (
  <Label title="안심결제" fontColor={Color.VelmosBlue} color={Color.VelmosBlue_L3} />
);
