/*
 * Loads a whole PDF while showing its progress, then shows the pages, or a failure with a way to
 * retry. Exactly one of these views stands at a time, and failure goes before the others.
 */
import { useEffect, useState } from 'react';

import { loadPdf } from '@/platform/download';
import { PdfPages } from '@/platform/pdf';
import { Layout } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';

import { FileProgress } from './FileProgress';

interface Props {
  url: string;
  title: string;
}

/** Shows a PDF once all of it has come. */
export function PdfReader({ url, title }: Props) {
  // Counts up just to run the effect again for the same url.
  const [attempt, setAttempt] = useState(0);
  const [share, setShare] = useState<number>();
  const [address, setAddress] = useState<string>();
  const [hasFailed, setFailed] = useState(false);

  useEffect(() => {
    const controller = new AbortController();
    const { signal } = controller;
    const file = loadPdf(url, { signal, onProgress: setShare });
    // A rejection after an abort is no failure to show.
    file.then(
      (held) => setAddress(held.address),
      () => signal.aborted || setFailed(true),
    );
    // Waiting on the promise also releases a file that comes in spite of the abort.
    return () => {
      controller.abort();
      file.then(
        ({ release }) => release(),
        () => {},
      );
    };
  }, [url, attempt]);

  // The old address must go too, since the cleanup releases it.
  const retry = () => {
    setFailed(false);
    setShare(undefined);
    setAddress(undefined);
    setAttempt(attempt + 1);
  };
  return (
    <PageView title={title} style={Layout.noPadding}>
      {hasFailed && <NotLoaded hasFailed title="자료를 열지 못했어요" reload={retry} />}
      {!hasFailed && address && (
        <PdfPages address={address} title={title} onError={() => setFailed(true)} />
      )}
      {!hasFailed && !address && <FileProgress share={share} text="자료를 불러오고 있어요" />}
    </PageView>
  );
}
