import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useState } from 'react';

/**
 * Counts how often the page was asked for while it is open. As a key it lets tabs begin where the
 * page is asked to, also where that is the same as before.
 */
export function useOpenings(): number {
  const params = useContext(NavigationRouteContext)?.params;
  const [opening, setOpening] = useState({ params, count: 1 });
  if (opening.params !== params) setOpening({ params, count: opening.count + 1 });
  return opening.count;
}
