/** A photo picked on the phone. */
export interface PhotoFile {
  /** The file as Base64 text, without any prefix. */
  fileData: string;
  /** The same picture as a data address. */
  fileUrl: string;
}

/** Nothing comes back when the user picks none, refuses access, or the picker fails. */
export interface Photos {
  takePhoto(): Promise<PhotoFile | undefined>;
  choosePhoto(): Promise<PhotoFile | undefined>;
}
