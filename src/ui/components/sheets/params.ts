import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { SelectorItem } from '@/records/selection';
import type { UserRole } from '@/records/user';
import type { Id } from '@/utils/ids';

import type { TextButtonProps } from '../buttons/TextButton';
import type { SizedImageProps } from '../images/SizedImage';
import type { LabelStyle } from '../selectors/LabelSelectorItem';

export interface ConfirmBottomSheetParams {
  /** A picture of `AppAssets`. */
  icon?: SizedImageProps['source'];
  title?: string;
  description?: string;
  body?: ReactElement;
  /** Adds a check box with these words; `onConfirm` is told whether it is ticked. */
  checkBoxText?: string;
  /** No cancel button. */
  isSingleButton?: boolean;
  buttonProps?: Omit<TextButtonProps, 'onPress'>;
  cancelButtonTitle?: string;
  cancelButtonProps?: Pick<TextButtonProps, 'title' | 'buttonColor' | 'textColor' | 'style'>;
  buttonWrapperStyle?: StyleProp<ViewStyle>;
  /** Runs once the sheet has left the stack. Brings the cancel button with it. */
  onConfirm?: (isChecked: boolean) => void;
  onCancel?: () => void;
  /** The page that the question is about, and with which it goes. */
  page?: string;
}

export interface RadioButtonBottomSheetParams<Item extends SelectorItem = SelectorItem> {
  title: string;
  description?: string;
  /** Their own `selected` marks are ignored. */
  items: readonly Item[];
  /**
   * Compared strictly: the text "5" is not the number 5. Missing, it matches an entry without code.
   */
  selectedItemCode?: Id;
  /** Runs once the sheet has left the stack, and only for another choice than the current one. */
  onItemSelected(item: Item): void;
  modalHeight?: number;
}

export type TemperatureCode = '' | 'over365';

/** Two choices over the same items: for the talk before the lessons, and for the lessons. */
export interface ReputationTemperatureParams {
  title: string;
  description: string;
  items: readonly SelectorItem<TemperatureCode>[];
  tempChatSelectedItemCode?: string;
  tempLessonSelectedItemCode?: string;
  onTempChatSelected: (code: TemperatureCode) => void;
  onTempLessonSelected: (code: TemperatureCode) => void;
  modalHeight?: number;
}

export interface ReportTypeParams {
  /** The role of the member who is reported. */
  targetUserType?: UserRole;
  targetUserId?: Id;
  /** Gets the words of the chosen reason. */
  onTypeSelected: (text: string) => void;
}

/** Rows with a check mark, rows with a square box, or chips. */
export type CheckBoxSheetType = 'checkbox' | 'default-checkbox' | 'label-checkbox';

export interface CheckBoxBottomSheetParams<Item extends SelectorItem = SelectorItem> {
  type: CheckBoxSheetType;
  /** Their own `selected` marks are ignored. */
  items: readonly Item[];
  /** Compared strictly, as in `RadioButtonBottomSheetParams`. */
  selectedItemCodes?: readonly Id[];
  /** Gets the chosen items, the last ticked first, before the sheet closes. */
  onItemSelected(items: Item[]): void;
  title?: string;
  description?: string;
  /** Drawn above the list. */
  body?: ReactElement;
  bodyHeight?: number;
  /** The most that may be chosen. None or 0: no limit. */
  maxSize?: number;
  overMaxSizeMessage?: string;
  /** Nothing chosen is no answer. */
  mustSelect?: boolean;
  /** False: no reset button. */
  canReset?: boolean;
  dividerVisable?: boolean;
  /** The first of the items is { code: -1, name: '전체선택' }, which stands for all the others. */
  isAllSelectable?: boolean;
  /** Runs once, whichever way the sheet closes. */
  afterCloseAction?: () => void;
  /** The colours of the chips. */
  labelStyle?: LabelStyle;
}

/** Says that something was sent. */
export interface SentNoticeParams {
  title: string;
  description?: string;
  /** When the fee of a lesson reaches the tutor. */
  showGuide?: boolean;
  onComplete?: () => void;
}
