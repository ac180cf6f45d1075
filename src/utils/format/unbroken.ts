/** A browser would tear words apart at any place: there the text keeps its spaces. */
export const unbroken = (text: string) => text;
