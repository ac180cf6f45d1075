/** In letters, of which Korean ones take three bytes: names of files have room for 255. */
const LONGEST = 80;

/** Ends in ".pdf", leads out of no folder, and has nothing that files or addresses can't bear. */
export function fileNameOf(title: string) {
  const name = title.replace(/\.pdf$/, '').replace(/[/\\:*?"<>|#%\p{Cc}]/gu, '_');
  return `${[...name].slice(0, LONGEST).join('')}.pdf`;
}
