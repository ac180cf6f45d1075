export interface WebPageParams {
  /** The address loaded first. */
  uri: string;
  title?: string;
  /** True when missing in "CommonWebView", false in "ControlledWebView". */
  headerShown?: boolean;
  cacheEnabled?: boolean;
}
