import type { Id } from './id';

/** An advertising banner; its texts stand in up to three lines. */
export interface AdBanner {
  id?: Id;
  mainTitle?: string;
  subTitle?: string;
  boldTitle?: 'main' | 'sub';
  imageUrl?: string;
  landingType?: 'webview' | 'inApp';
  /** A web address, or the name of a place in the app. */
  landingUrl?: string;
}

export interface AdBannerLists {
  chatList: AdBanner[];
  mainList: AdBanner[];
  rankingList: AdBanner[];
}
