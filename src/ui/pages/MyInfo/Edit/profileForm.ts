import type { Gender, LoginUser, Picture, UserAddress } from '@/records/user';
import { nicknameFault, normalNickname } from '@/rules/nickname';

/** What the member has changed on the page. */
export interface ProfileEdits {
  nickname?: string;
  gender?: Gender;
  photo?: Picture;
  address?: UserAddress;
}

interface Save {
  /** Only what is new, and the gender; missing where there is nothing to save. */
  changes?: {
    nickname?: string;
    gender?: Gender;
    address?: { stateId?: string; cityId?: number; townId?: number };
    primaryProfileImage?: Picture;
  };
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
