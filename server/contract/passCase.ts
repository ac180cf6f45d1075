/*
 * Checks the admission cases and notes of departments, their bookmarks and the writing of a new
 * case. writeCase is exported because the refusals table sends the same case for members who may
 * not add one, so a change to its values touches both tables.
 */
import { CommnunityApiService } from '@/services/CommnunityApiService';
import { PassCaseApiService } from '@/services/PassCaseApiService';
import { done, gorae, minji, some, text, type Rows } from './rows';

const business = 5999;
/**
 * Returns a function so that the list is fetched after the row's change. writePassCase uses it for
 * minji only to read myPasscaseCount, which goes from 1 to 2.
 */
const bookmarked = (userId: string) => () =>
  PassCaseApiService.GetPassListbyId({ userId, type: 'BOOKMARK', page: 1 });

/** Of 민지쌤, who has told of one. */
export const writeCase = (userId = minji) =>
  PassCaseApiService.writePassCase(userId, 6042, 26, '일반고', '1.5', '합격', 1, 2, '');

/**
 * An empty object in a list matches any entry, yet still counts towards its length. So
 * univBookmark expects exactly three bookmarks with department 6042 in front, and says nothing
 * about the other two.
 */
export const passCases: Rows<typeof PassCaseApiService> = {
  GetPassListbyId: [
    () =>
      PassCaseApiService.GetPassListbyId({
        userId: gorae,
        type: 'UNIVERSITY',
        campusId: 150,
        page: 1,
      }),
    {
      list: some({
        univInfo: {
          id: 127,
          name: '서울대학교',
          shortName: text,
          campus: expect.objectContaining({
            department: expect.objectContaining({ id: business }),
          }),
        },
        isBookmark: true,
      }),
      myPasscaseCount: 0,
    },
    () =>
      PassCaseApiService.GetPassListbyId({
        userId: gorae,
        type: 'DEPARTMENT',
        majorId: 5,
        page: 2,
      }),
    { list: [] },
  ],
  GetPassCaseByDept: [
    () => PassCaseApiService.GetPassCaseByDept({ departmentId: business }),
    {
      list: [
        { univGrade: { name: '25학번' }, list: [{ passTypeInCase: '학생부교과' }, {}] },
        {},
        {},
        {},
      ],
    },
  ],
  GetPassNoteByDept: [
    () => PassCaseApiService.GetPassNoteByDept({ userId: gorae, departmentId: business, page: 1 }),
    { list: some({ ment: text, createdAt: text, univGrade: { id: 24, name: '24학번' } }) },
  ],
  univBookmark: [
    () => PassCaseApiService.univBookmark({ userId: gorae, departmentId: 6042, isBookmark: true }),
    done,
    bookmarked(gorae),
    { list: [{ univInfo: { campus: { department: { id: 6042 } } } }, {}, {}] },
  ],
  writePassCase: [
    () => writeCase(),
    done,
    async () => ({
      cases: await PassCaseApiService.GetPassCaseByDept({ departmentId: 6042 }),
      mine: await bookmarked(minji)(),
      info: await CommnunityApiService.GetMyInfo({ userId: minji }),
    }),
    {
      cases: { list: [{ list: [{ passTypeInCase: '학생부교과', spec: '' }] }, {}, {}] },
      mine: { myPasscaseCount: 2 },
      info: { user: { communityPoint: 1255 } },
    },
  ],
};
