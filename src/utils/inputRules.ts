/** Each applies to the whole text and accepts the empty one. */
export const NewNicknameRegExp = /^[^&?=/+,#%]*$/;
export const EmailRegExp = /^(?:[^\s@]+@[^\s@]+\.[^\s@]+)?$/;

/** Finds a lone Korean letter. */
export const koreanRegex = /[ㄱ-ㅎㅏ-ㅣ]/;

export const isValidNickname = (text: string) => NewNicknameRegExp.test(text);
export const isValidKorean = (text: string) => !koreanRegex.test(text);
export const isValidEmail = (text: string) => EmailRegExp.test(text);

/** A letter at the end of what is being written has yet to become a syllable. */
export const withoutOpenLetter = (text: string) => text.replace(/[ㄱ-ㅎㅏ-ㅣ]$/, '');
