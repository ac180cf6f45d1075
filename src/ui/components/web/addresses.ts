/** An address by which the pages of the consulting server send the user back to the app. */
export const leadsBackToApp = (address: string) => address.includes('/calc/my/BackToApp');

export const asksForBrowser = (address: string) => address.includes('target=_blank');

/** The address without the parameter that asks for the system's browser. */
export const withoutTarget = (address: string) =>
  address.replace(/(?<=[?&])target=_blank(&|(?=#)|$)/g, '').replace(/[?&](?=#|$)/, '');

const hostOf = (address: string) => /^https?:\/\/([^/?#]+)/i.exec(address)?.[1];
export const isOnSameHost = (address: string, other: string) => hostOf(address) === hostOf(other);
