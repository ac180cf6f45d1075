/*
 * Runs setMark against the posts home and the store, with a send written by the test in place of a
 * server. Each test begins with post 1 at four likes and no like of the member's own. It reads the
 * post straight after the press, before any answer, and again once the returned promises have
 * settled.
 */
import { posts } from '../records';
import { ResetSessionAtoms } from '../sharedAtom';
import { store } from '../store';
import { counted, type Mark, setMark } from './marks';

type Post = Parameters<typeof posts.put>[0];

const like = (mark: Pick<Mark<Post>, 'send' | 'staysRefused'>): Mark<Post> => ({
  isOn: ({ my }) => my?.isLike,
  change: ({ my, likeCount }, isLike) => ({
    my: { ...my, isLike },
    likeCount: counted(likeCount, isLike),
  }),
  ...mark,
});
const shown = () => {
  const post = store.get(posts.at(1).shown) as Post;
  return [post.my?.isLike, post.likeCount];
};

beforeEach(() => {
  store.set(ResetSessionAtoms);
  posts.put({ communityId: 1, likeCount: 4 });
});

test.each([
  ['accepted', true, undefined, [true, 5]],
  ['refused', false, undefined, [undefined, 4]],
  ['refused, but kept', false, true, [true, 5]],
])('a like shows at once, and once %s reads %j', async (_, isSuccess, staysRefused, end) => {
  const send = async () => ({ isSuccess });
  const saved = setMark(posts, 1, true, like({ send, staysRefused }));
  expect(shown()).toEqual([true, 5]);
  await saved;
  expect(shown()).toEqual(end);
});

test('quick presses go out in their order, count once each, and end as the last one says', async () => {
  const sent: boolean[] = [];
  // push returns the new length, so the second request, the one that takes the like away, is
  // refused. The last two presses both ask for a like, and it still counts once: 4 becomes 5, not
  // 6.
  const send = async (isOn: boolean) => ({ isSuccess: sent.push(isOn) !== 2 });
  const presses = [true, false, true, true].map((isOn) => setMark(posts, 1, isOn, like({ send })));
  expect(shown()).toEqual([true, 5]);
  await Promise.all(presses);
  expect(sent).toEqual([true, false, true, true]);
  expect(shown()).toEqual([true, 5]);
});
