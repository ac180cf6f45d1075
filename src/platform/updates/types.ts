export interface DownloadProgress {
  totalBytes: number;
  receivedBytes: number;
}

export interface ScriptPackage {
  /** Makes the package the one that the next start of the scripts runs. */
  install(): Promise<void>;
}

export interface ScriptUpdate {
  download(onProgress: (progress: DownloadProgress) => void): Promise<ScriptPackage>;
}

/** Newer scripts for the installed app. Every step fails by rejecting. */
export interface Updates {
  check(): Promise<ScriptUpdate | undefined>;
  /** Starts the app anew behind the splash picture. */
  restart(): Promise<void>;
  /** Whether a release has taken away the files that the running app still loads as it needs them. */
  isReplaced(): Promise<boolean>;
}
