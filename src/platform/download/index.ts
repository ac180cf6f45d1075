import type { LoadPdf, SavePdf } from './types';

const type = 'application/pdf';

/** A browser is slow to take a file that it was told to save. */
const TIME_TO_SAVE = 60_000;

export const loadPdf = (async (url, { onProgress, signal } = {}) => {
  const response = await fetch(url, { signal });
  if (!response.ok) throw new Error(`The file could not be loaded (${response.status}).`);
  const size = Number(response.headers.get('Content-Length'));
  const reader = response.body!.getReader();
  const parts: BlobPart[] = [];
  let length = 0;
  // A line that breaks off makes the reader throw.
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    parts.push(part.value);
    length += part.value.length;
    onProgress?.(size ? length / size : undefined);
  }
  // Of its own origin the browser would run whatever else calls itself a page.
  const file = new Blob(parts, { type });
  if ((await file.slice(0, 5).text()) !== '%PDF-') throw new Error('The file is no PDF.');
  const address = URL.createObjectURL(file);
  return { address, release: () => URL.revokeObjectURL(address) };
}) satisfies LoadPdf as LoadPdf;

export const savePdf = (async ({ url, fileName }, options) => {
  const { address, release } = await loadPdf(url, options);
  const link = document.createElement('a');
  link.href = address;
  link.download = fileName;
  link.click();
  setTimeout(release, TIME_TO_SAVE);
  return 'saved';
}) satisfies SavePdf as SavePdf;
