import { Color } from '@/theme';

/** The way out that a screen does not recommend. */
export const quiet = { buttonColor: Color.Grayscale_2, textColor: Color.Grayscale_6 };

/** The way on that it does recommend, where buttons are quiet by themselves. */
export const green = { buttonColor: Color.ZuzodiRizuz, textColor: Color.White };

/** The next step where the main colour would press too hard. */
export const lightGreen = {
  buttonColor: Color.ZuzodiRizuz_L2,
  textColor: Color.ZuzodiRizuz_D1,
};

/** A way beside the main one. */
export const outline = {
  isOutline: true,
  buttonColor: Color.Grayscale_3,
  textColor: Color.Grayscale_7,
};

/** The same for a step that can't be taken now: a press tells why. */
export const restingOutline = { ...outline, textColor: Color.Grayscale_4 };
