import type { Id } from './id';

/** One entry of a choice list. An entry without a code stands for "전체" (all). */
export interface SelectorItem<Code extends Id = Id, Data = unknown> {
  code?: Code;
  name: string;
  selected?: boolean;
  disabled?: boolean;
  data?: Data;
}

export interface SelectedTown {
  id: number;
  name: string;
  orderSeq?: number;
}

/** Without towns it stands for the whole city. */
export interface SelectedCity {
  id: number;
  name: string;
  orderSeq?: number;
  towns?: SelectedTown[];
}

/** Without cities it stands for the whole state. */
export interface SelectedState {
  id: string;
  name: string;
  shortName?: string;
  orderSeq?: number;
  cities?: SelectedCity[];
}

export type RegionSelection = SelectedState[];

/** One region: the state alone, a whole city of it, or one town of that city. */
export interface RegionChoice {
  state: { id: string; name: string; shortName: string };
  city?: { id: number; name: string };
  town?: { id: number; name: string };
}
