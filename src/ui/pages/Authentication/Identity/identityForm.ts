import { settings } from '@/settings';

/** What the user server gives for one check, and for no other. */
export interface CheckValues {
  tokenVersionId: string;
  encData: string;
  integrityValue: string;
}

/** The result of a check, as the page at its end tells it. */
export interface NiceAuthResult {
  isSuccess?: boolean;
  failType?: string | null;
  systemMessage?: string | null;
  /** The child's data. They go back once the child has consented. */
  authChildItem?: object;
}

const RETURN_PATH = '/api/user/authentication/nice/receive';
export const returnAddress = `${settings.servers.UserServer}${RETURN_PATH}`;

export const toForm = ({ tokenVersionId, encData, integrityValue }: CheckValues) => ({
  m: 'service',
  token_version_id: tokenVersionId,
  enc_data: encData,
  integrity_value: integrityValue,
});

/** Nothing that any other page says is a result. */
export function isReturnPage(address: string): boolean {
  const { origin, pathname, host, protocol } = new URL(address);
  const expected = new URL(returnAddress);
  if (origin === expected.origin && pathname === expected.pathname) return true;
  return protocol === 'https:' && settings.identityCheck.returnHosts.includes(host);
}

export function readResult(text: string): NiceAuthResult | undefined {
  try {
    const result: unknown = JSON.parse(text);
    if (result && typeof result === 'object') return result as NiceAuthResult;
  } catch {
    // The member is told the same as of any other failure without words.
  }
  return undefined;
}
