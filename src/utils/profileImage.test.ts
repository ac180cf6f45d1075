/*
 * Checks the order in which a picture is chosen: hiding first, then the member's own picture, then
 * a drawing by role and gender.
 */
import { getProfileImage } from './profileImage';

// Names stand in for the image files, so a row can state the expected drawing as plain text. Jest
// lifts this call above the imports.
jest.mock('@/theme/assets', () => ({
  AppAssets: {
    images: {
      avartar: {
        circle: { noBody: 'noBody', mom: 'mom', dad: 'dad', Girl: 'Girl', Boy: 'Boy' },
      },
    },
  },
}));

const fatherWithPicture = {
  userRole: 'parent',
  gender: 'M',
  primaryProfileImage: { fileUrl: 'https://a.kr/1.png' },
};

test.each([
  [undefined, false, 'noBody'],
  [fatherWithPicture, false, { uri: 'https://a.kr/1.png' }],
  [fatherWithPicture, true, 'noBody'],
  [{ userRole: 'parent', gender: 'M', primaryProfileImage: {} }, false, 'dad'],
  [{ userRole: 'parent', gender: 'F' }, false, 'mom'],
  [{ userRole: 'tutee', gender: 'F' }, false, 'Girl'],
  [{ userRole: 'tutor', gender: 'F' }, false, 'noBody'],
])('the picture of %j, hidden %s', (user, hide, picture) => {
  expect(getProfileImage(user, hide)).toEqual(picture);
});
