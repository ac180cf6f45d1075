/** A photo picked on the phone. */
export interface PhotoFile {
  /** The file as Base64 text, without any prefix. */
  fileData: string;
  /** The same picture as a data address. */
  fileUrl: string;
}

export interface PhotoOptions {
  /** Android makes the pictures of a text smaller than others. */
  isForText?: boolean;
}

/**
 * Nothing comes back when the user picks none, refuses access, or the picker fails; null for a file
 * that nobody can read.
 */
export interface Photos {
  takePhoto(options?: PhotoOptions): Promise<PhotoFile | null | undefined>;
  choosePhoto(options?: PhotoOptions): Promise<PhotoFile | null | undefined>;
  /** The photo that was taken while the phone ended the app, once. */
  findPhoto(options?: PhotoOptions): Promise<PhotoFile | null | undefined>;
}
