import type { ReactNode } from 'react';

import type { DialogButton } from './DialogFrame';

export interface CommonDialogParams {
  title?: string;
  description?: string;
  /** Drawn below the texts. */
  body?: ReactNode;
  /** "취소" and "확인" when missing. */
  buttons?: DialogButton[];
  /** Adds the box to agree; told whether it is ticked. */
  onCompleteAgree?: (isAgreed: boolean) => void;
  /** False: only a button closes the dialog. */
  enableBackbutton?: boolean;
  /** The page that the question is about, and with which it goes. */
  page?: string;
}

export interface FormDialogParams {
  title?: string;
  titleOption?: 'start' | 'center' | 'end' | 'stretch';
  description?: string;
  body?: ReactNode;
  initialValue?: string;
  placeholder?: string;
  numberOfLines?: number;
  cancelTitle?: string;
  buttonTitle?: string;
  buttonFlex?: number;
  buttonColor?: string;
  onComplete: (text: string) => void;
}

export interface FormDialogWithDescParams {
  title: string;
  description: string;
  placeholder?: string;
  initialValue?: string;
  /** Told what is written, also if it is never sent. */
  onChangeText?: (text: string) => void;
  onComplete: (text: string) => void;
}
