export interface WebPageParams {
  /** The address loaded first. */
  uri: string;
  title?: string;
  /** True when missing in "CommonWebView", false in "ControlledWebView". */
  headerShown?: boolean;
  cacheEnabled?: boolean;
}

/** A link brings its flags as texts. */
const isOn = (flag: unknown, otherwise: boolean) =>
  flag === undefined ? otherwise : String(flag) !== 'false';

export const readWebPage = (params: Partial<WebPageParams>, headerShown: boolean) => ({
  uri: params.uri,
  title: params.title,
  headerShown: isOn(params.headerShown, headerShown),
  cacheEnabled: isOn(params.cacheEnabled, true),
});
