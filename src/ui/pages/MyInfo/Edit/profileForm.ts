import type { Gender, LoginUser, Picture, UserAddress } from '@/records/user';
import { nicknameFault, normalNickname } from '@/rules/nickname';
import { sameId } from '@/utils/ids';

/** What the member has changed on the page. */
export interface ProfileEdits {
  nickname?: string;
  gender?: Gender;
  photo?: Picture;
  address?: UserAddress;
}

/** Only what is new, and the gender. */
interface ProfileChanges {
  nickname?: string;
  gender?: Gender;
  address?: { stateId?: string; cityId?: number; townId?: number };
  primaryProfileImage?: Picture;
}

interface Save {
  /** Missing where there is nothing to save. */
  changes?: ProfileChanges;
  /** Why the form can't be saved. */
  refusal?: string;
}

/** A nickname that stands already is good, whatever its letters. */
export const isGoodNickname = (text: string, known?: string) =>
  text === known || (!!text && !nicknameFault(text));

export function profileSave(user: LoginUser, { photo, address, ...edits }: ProfileEdits): Save {
  const { nickname = user.nickname ?? '', gender = user.gender } = edits;
  const isNewName = nickname !== (user.nickname ?? '');
  const isNewGender = gender !== user.gender;
  if (!isNewName && !isNewGender && !photo && !address && !user.address) return {};

  if (!isGoodNickname(nickname, user.nickname)) return { refusal: '사용할 수 없는 닉네임입니다.' };
  const normal = normalNickname(nickname);
  if (!normal) return { refusal: '닉네임을 2자 이상 입력해주세요.' };
  return {
    changes: {
      nickname: isNewName ? normal : undefined,
      gender,
      address: address && {
        stateId: address.state?.id,
        cityId: address.city?.id,
        townId: address.town?.id,
      },
      primaryProfileImage: photo && { fileData: photo.fileData },
    },
  };
}

/** Whether the server has stored the changes although its answer got lost. */
export const isProfileSaved = (
  { nickname, gender, address, primaryProfileImage }: ProfileChanges,
  before: LoginUser,
  now: LoginUser,
) =>
  (!nickname || nickname === now.nickname) &&
  gender === now.gender &&
  (!address || sameId(address.townId, now.address?.town?.id)) &&
  (!primaryProfileImage ||
    before.primaryProfileImage?.fileUrl !== now.primaryProfileImage?.fileUrl);
