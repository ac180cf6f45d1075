/*
 * Describes regions, subjects and salary for the search: a title, a short text made from the
 * filter, and a picker that opens a page and merges its answer back. The filter bar and the filter
 * page both work from this one table.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { JobOfferSearchFilter } from '@/records/searchFilters';
import type { Criteria } from '@/ui/components/search/criteria';
import { GetJobOfferSalaryType, type JobOfferSalaryTypes } from '@/utils/jobOfferLabels';
import { Parser } from '@/utils/Parser';
import { regionNames } from '@/utils/regionIds';

type SalaryTypes = (typeof JobOfferSalaryTypes)[number][];

/** How each criterion of the job search is shown and chosen. */
export const jobCriteria: Criteria<JobOfferSearchFilter> = {
  keyword: null,
  addresses: {
    title: '지역',
    text: ({ addresses }) => Parser.firstAndRest(regionNames(addresses)),
    // A hook, since it needs the navigation; the function it returns opens the page on a press.
    usePicker({ filter, change }) {
      const navigation = useAppNavigation();
      return () =>
        navigation.navigate('SelectMultipleCityAddressPage', {
          initialValue: filter.addresses,
          onComplete: (addresses) => change({ addresses }),
        });
    },
  },
  subjects: {
    title: '과목',
    text: ({ subjects }) => Parser.firstAndRest(subjects),
    usePicker({ filter, change }) {
      const navigation = useAppNavigation();
      return () =>
        navigation.navigate('SelectMultipleAcademySubjectPage', {
          initialValue: filter.subjects,
          onComplete: (subjects) => change({ subjects }),
        });
    },
  },
  salaryType: {
    title: '급여',
    // Codes become objects with a name, the form firstAndRest reads: two codes give '월급 외 1'.
    text: ({ salaryType }) =>
      Parser.firstAndRest(salaryType?.map((code) => ({ name: GetJobOfferSalaryType(code) }))),
    usePicker({ filter, change }) {
      const navigation = useAppNavigation();
      return () =>
        navigation.navigate('SelectJobOfferSalaryTypeModal', {
          initialValue: filter.salaryType as SalaryTypes | undefined,
          // A list with 'ALL' in it is stored as an empty one, which the texts show as no limit.
          onComplete: (codes) => change({ salaryType: codes.includes('ALL') ? [] : codes }),
        });
    },
  },
};
