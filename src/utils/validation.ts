/** The shape of a server's answer, so that forms treat both alike. */
export interface ValidationResult {
  isSuccess: boolean;
  systemMessage?: string;
}

/** The first check that fails decides, with its message. */
export function firstFailure(...checks: [passes: unknown, message: string][]): ValidationResult {
  const failed = checks.find(([passes]) => !passes);
  return failed ? { isSuccess: false, systemMessage: failed[1] } : { isSuccess: true };
}
