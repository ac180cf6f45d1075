import type { TutoringAuthDoc } from '@/records/tutor';
import type { Picture } from '@/records/user';
import type { AuthenticationState } from '@/records/verification';

import type { NiceAuthResult } from './Identity/identityForm';

export interface AuthenticationParams {
  /** Of a tutor: 0 for identity and studies, 1 for the papers of the business. */
  initialTabIndex?: number;
}

export interface IdentityCheckParams {
  /** Checks the member's child. */
  authChild?: boolean;
  onComplete?: (result: NiceAuthResult) => void;
}

export interface UniversityCheckParams {
  /** What became of the papers on file. */
  prevState?: AuthenticationState;
  onComplete?: () => void;
}

export interface BusinessDocumentParams {
  documentItem: TutoringAuthDoc;
  /** Runs once the server has taken the paper. */
  onSubmitDocumentDone?: (authPhotos: Picture[]) => void;
}
