import { type RouteName, useScreenParams } from './navigation';

type Params<Name extends RouteName> = ReturnType<typeof useScreenParams<Name>>;

/**
 * The params of a picker or a sheet, of which `texts` may be texts. A link brings nothing but
 * texts, so any other text stands where a list, a callback or a view belongs, and counts as
 * missing.
 */
export function useCheckedParams<Name extends RouteName>(
  ...texts: (keyof Params<Name>)[]
): Params<Name> {
  const params = useScreenParams<Name>();
  return Object.fromEntries(
    Object.entries(params).filter(
      ([key, value]) => typeof value !== 'string' || texts.includes(key as keyof Params<Name>),
    ),
  ) as Params<Name>;
}
