import { sharedAtom } from '@/state/sharedAtom';

import type { UniversityChoice } from './choice';

/** What the steps of the picker have so far. It stays for the next opening. */
export const SearchUniversityState = sharedAtom<UniversityChoice>('SearchUniversityState', {});
