/** What a keyword field knows of its text, beside the keyword that its caller keeps. */
export interface KeywordState {
  /** The results are those of the keyword. */
  isSearched: boolean;
  typed: string;
  /** The text that was searched from the keyboard last. */
  searched: string;
  /** The keyword with which the field opened, until the first change. */
  opened: string;
}

export const openedWith = (keyword = ''): KeywordState => ({
  isSearched: false,
  typed: keyword,
  searched: '',
  opened: keyword,
});

export const afterTyping = (state: KeywordState, typed: string): KeywordState => ({
  ...state,
  typed,
  opened: '',
  isSearched: state.isSearched && typed === state.searched,
});

export const afterSubmit = (state: KeywordState): KeywordState => ({
  ...state,
  searched: state.typed,
  isSearched: true,
});

/** Whether the next press on the icon clears the keyword. Otherwise it searches. */
export const clearsNext = ({ isSearched, typed }: KeywordState, canClear: boolean) =>
  isSearched && canClear && typed !== '';

export const afterPress = (state: KeywordState, canClear: boolean): KeywordState => ({
  ...state,
  opened: '',
  isSearched: !clearsNext(state, canClear),
});

export const showsCross = ({ opened, isSearched, typed }: KeywordState) =>
  opened !== '' || (isSearched && typed !== '');
