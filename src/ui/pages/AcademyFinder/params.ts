import type { PartnerAcademy } from '@/records/academy';
import type { State } from '@/records/codes';
import type { SelectedState } from '@/records/selection';

export interface SingleCityParams {
  /** The regions that there are to choose from. */
  addresses?: State[];
  /** The first of its cities is the chosen one. */
  initialSelectedAddress?: SelectedState;
  /** Gets the state with the one city that was chosen. */
  onComplete: (address: SelectedState) => void;
}

export interface PartnerAcademyParams {
  /** At least its id. */
  _consulting?: PartnerAcademy;
}
