import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { useRest } from '@/platform/rest';
import { useIsPageResting } from '@/platform/rest/pages';

/** Lets a part of the page rest until what the page sends has its answer. */
export const useRestWhileWriting = (view: RefObject<ViewInstance | null>) =>
  useRest(view, useIsPageResting(useAppNavigation().key));
