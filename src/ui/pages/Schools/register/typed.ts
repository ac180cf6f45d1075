import type { ChosenUniversity, KnownUniversity, Named } from '../university/choice';

/** A university that is being named. A level without an id has yet to be added to the lists. */
export interface TypedUniversity extends ChosenUniversity {
  campus: Named & { department: Named };
}

const named = (known: { id?: string | number; name?: string } | null | undefined): Named => ({
  id: Number(known?.id ?? 0),
  name: known?.name ?? '',
});

export const startTyping = (known: KnownUniversity | undefined): TypedUniversity => ({
  ...named(known),
  campus: { ...named(known?.campus), department: named(known?.campus?.department) },
});

/** Who went back and on again with the same name means what was added before. */
export const isAdded = (level: Named, name: string) => level.id > 0 && level.name === name;

/** The campus that was added belongs to the university before. */
export const withUniversity = (
  { campus }: TypedUniversity,
  { id, name }: Named,
): TypedUniversity => ({ id, name, campus: { ...campus, id: 0 } });

export const withCampus = (typed: TypedUniversity, { id, name }: Named): TypedUniversity => ({
  ...typed,
  campus: { ...typed.campus, id, name },
});

export const withDepartment = (typed: TypedUniversity, department: Named): TypedUniversity => ({
  ...typed,
  campus: { ...typed.campus, department },
});
