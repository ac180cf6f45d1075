/** Opens the system's share sheet with a text; whether it was shared is not told. */
export type ShareText = (text: string) => Promise<void>;
