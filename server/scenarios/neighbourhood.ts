import type { Town } from '../town';
import { fillAcademies } from './academies';
import { fillJobs } from './jobs';
import { fillPlaces } from './places';

/** What lies around the people: places to meet, academies and their jobs. */
export function fillNeighbourhood(town: Town) {
  fillPlaces(town);
  fillAcademies(town);
  fillJobs(town);
}
