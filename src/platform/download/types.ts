interface Options {
  /**
   * Told how much has come, from 0 to 1; nothing where the server doesn't say how much there is.
   */
  onProgress?: (share: number | undefined) => void;
  signal?: AbortSignal;
}

interface HeldFile {
  /** Where this device holds it until it is released. */
  address: string;
  release: () => void;
}

/** Throws when no whole PDF has come: an error page or half a file is none. */
export type LoadPdf = (url: string, options?: Options) => Promise<HeldFile>;

interface Wanted {
  url: string;
  title: string;
  /** The title as a name, with its ending. */
  fileName: string;
  /** What the system says of it while it loads. */
  description: string;
}

/** How the member has taken a file; nothing where the system doesn't tell. */
export type Taken = 'saved' | 'shared' | 'dismissed' | undefined;

/** Puts a PDF where the member finds it again. Throws as `LoadPdf` does. */
export type SavePdf = (file: Wanted, options?: Options) => Promise<Taken>;
