export interface WritingGuide {
  /** The title of its tab: the way in which the text is organised. */
  name: string;
  /** A text as a tutor would write it. */
  description: string;
  /** The same with its particulars left blank; without it the sample itself is copied. */
  template?: string;
}

export interface LongTextGuideParams {
  guides: WritingGuide[];
  /** Adds tips above the samples. */
  needDescription?: boolean;
}
