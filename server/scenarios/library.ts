/*
 * Stocks the shop for study files and gives a few members a history in it. Files go in first, then
 * cash, then purchases, carts, reviews, charges and coupons, since the later steps refer to files
 * by id and the purchases are dated after the cash came in. stackLibrary repeats the same shelf
 * many times over through the same addFile.
 */
import { moveCash } from '../cash';
import type { StudyFile } from '../records/content';
import { pathTo } from '../roles/learningcontent/categories';
import { buyFiles } from '../roles/learningcontent/files';
import { addCoupon } from '../roles/learningcontent/partnership';
import type { Town } from '../town';
import { markOf } from '../views/file';
import { daysAgo } from './build';
import { files, reviews } from './shelf';

/** Free without a price; what is for members of the first level costs nothing either. */
const addFile = (
  town: Town,
  file: Pick<StudyFile, 'id' | 'name' | 'seriesName' | 'companyName'>,
  categoryId: number,
  price = 0,
) => {
  const path = pathTo(categoryId);
  // The subject is the second step of the category path, or the first where the path has just one.
  const { id, name } = path[1] ?? path[0];
  // The top category decides before the price does: under category 4 a file is 'membership' even
  // with a price, elsewhere a price of 0 means 'free'. Counts come from the id, so file 1 has 3119
  // downloads and 10 pages. The description holds HTML entities and both spellings of the line
  // break.
  return town.files.add({
    ...file,
    price,
    type: path[0].id === 4 ? 'membership' : price ? 'paid' : 'free',
    categoryIds: path.map((category) => category.id),
    subject: { id, name },
    downloadCount: (file.id * 7919) % 4800,
    pageCount: 8 + (file.id % 9) * 2,
    description: `${file.seriesName}의 &quot;${file.name}&quot; 자료예요.<br>혼자서도 따라올 수 있게 풀이와 해설을 함께 담았어요.<br/>수업 전에 인쇄해서 바로 쓰실 수 있습니다.`,
  });
};

/** 민지쌤 has been here for long and has done everything, 고래밥 has begun, 서준맘 has little left. */
export function fillLibrary(town: Town) {
  for (const [id, categoryId, seriesName, name, companyName, price] of files) {
    addFile(town, { id, seriesName, name, companyName }, categoryId, price);
  }
  const [minji, doyun, gorae, seojun] = ['101', '102', '201', '301'];
  const save = (userId: string, cash: number, ment: string, days: number) =>
    moveCash(town, userId, { cash, ment, at: daysAgo(days) });

  save(doyun, 5000, '가입 축하 캐시', 60);
  save(gorae, 3000, '가입 축하 캐시', 60);
  save(seojun, 900, '가입 축하 캐시', 60);
  // 23 entries from 2,500 to 4,700, a week apart, from 190 to 36 days ago. That is 82,800, or
  // 112,800 with the charge below.
  for (let i = 0; i < 23; i++) save(minji, 2500 + i * 100, '과외 성사등록 적립', 190 - i * 7);
  save(minji, 30_000, '캐시 충전', 16);

  // Each file is a purchase of its own, half a day after the one before. The first is 15 days ago,
  // one day after the charge.
  const buy = (userId: string, fileIds: number[]) =>
    fileIds.forEach((id, i) => buyFiles(town, userId, [id], daysAgo(15 - i / 2)));
  buy(minji, [1, 2, 3, 5, 7, 9, 10, 12, 14, 16, 18, 20, 22]);
  buy(gorae, [3, 11]);

  const mark = (userId: string, own: 'bookmark' | 'cart', fileIds: number[]) => {
    for (const id of fileIds) {
      // Starts from the mark there is for this member and file, so putting file 4 in the cart
      // keeps its bookmark.
      town.fileMarks.add({ ...markOf(town, userId, id), [own]: town.nextId() });
    }
  };
  mark(minji, 'bookmark', [1, 4, 8, 13, 17]);
  mark(minji, 'cart', [4, 6, 8]);
  mark(gorae, 'bookmark', [2, 5, 6]);
  mark(gorae, 'cart', [1, 8]);

  for (const [fileId, userId, score, days, ment] of reviews) {
    // Made of member and file, so a member has one review for each file.
    const id = `${userId}-${fileId}`;
    town.fileReviews.add({ id, userId, fileId, score, ment, createdAt: daysAgo(days) });
  }

  const account = { vbankName: '국민은행', vbankAccountNumber: '90121000777' };
  // These rows do not move cash themselves: the completed 30,000 belongs to the charge saved
  // above, also 16 days ago. The others have no matching entry in the cash history.
  for (const [userId, cash, state, days] of [
    [minji, 30_000, 'complete', 16],
    [minji, 10_000, 'cancel', 9],
    [minji, 50_000, 'waiting', 0.1],
    [gorae, 5000, 'waiting', 0.5],
  ] as const) {
    const id = town.nextId();
    town.cashCharges.add({ id, userId, cash, state, createdAt: daysAgo(days), ...account });
  }

  // Two discount coupons and two for a single product, one of each pair used and one still open.
  addCoupon(town, minji, { couponType: 'k5', createdAt: daysAgo(40), usedAt: daysAgo(38) });
  addCoupon(town, minji, { couponType: 'k15', createdAt: daysAgo(12) });
  addCoupon(town, minji, { productId: 21, createdAt: daysAgo(30), usedAt: daysAgo(20) });
  addCoupon(town, minji, { productId: 22, createdAt: daysAgo(3) });
}

/** Many volumes of the same series, and more coupons than page numbers have room. */
export function stackLibrary(town: Town, volumes: number) {
  for (let i = 1; i <= volumes; i++) {
    // Goes round the shelf again and again, starting with its second entry because i begins at 1.
    // Ids run from 1001 upwards.
    const [, categoryId, seriesName, name, companyName, price] = files[i % files.length];
    const volume = { id: 1000 + i, seriesName, name: `${name} ${i}권`, companyName };
    addFile(town, volume, categoryId, price);
  }
  for (let i = 0; i < 33; i++) {
    addCoupon(town, '101', { couponType: 'k10', createdAt: daysAgo(50 + i) });
  }
}
