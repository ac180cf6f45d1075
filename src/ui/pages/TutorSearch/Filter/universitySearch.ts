import type { University, UniversityCampus } from '@/records/codes';
import { searchByName } from '@/utils/codes';

interface CampusRow {
  id: number;
  name: string;
  university: University;
  campus: UniversityCampus;
}

/** A row for each campus of the universities with that name; none where they have no campus. */
export function searchCampuses(
  universities: readonly University[],
  keyword: string,
): CampusRow[] | undefined {
  const found = searchByName(universities, keyword);
  const rows = found.flatMap((university) =>
    university.campuses.map((campus) => ({
      id: campus.id,
      name: `${university.name} ${campus.name}`,
      university,
      campus,
    })),
  );
  return found.length > 0 && rows.length === 0 ? undefined : rows;
}
