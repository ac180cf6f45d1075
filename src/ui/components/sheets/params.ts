import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { SelectorItem } from '@/records/selection';
import type { UserRole } from '@/records/user';
import type { Id } from '@/utils/ids';

import type { TextButtonProps } from '../buttons/TextButton';
import type { SizedImageProps } from '../images/SizedImage';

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
}

export interface RadioButtonBottomSheetParams<Item extends SelectorItem = SelectorItem> {
  title: string;
  description?: string;
  /** Their own `selected` marks are ignored. */
  items: readonly Item[];
  /** Compared strictly: the text "5" is not the number 5. Missing, it matches an entry without code. */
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
