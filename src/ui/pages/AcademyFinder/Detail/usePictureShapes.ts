import { useEffect, useState } from 'react';

import { pictureSize } from '@/platform/picture/pictureSize';

interface Shape {
  url: string;
  /** Its width by its height. */
  ratio: number;
}

/**
 * The pictures whose shape is known by now. They are read one after the other; one that can't be
 * read is left out.
 */
export function usePictureShapes(urls: readonly string[]) {
  const [read, setRead] = useState<{ key: string; shapes: Shape[]; isDone: boolean }>();
  const key = urls.join('\n');
  useEffect(() => {
    let isHere = true;
    const readAll = async () => {
      const shapes: Shape[] = [];
      for (const url of key ? key.split('\n') : []) {
        try {
          const { width, height } = await pictureSize(url);
          shapes.push({ url, ratio: width / height });
        } catch (error) {
          console.log('Error fetching image size:', error);
        }
        if (!isHere) return;
        setRead({ key, shapes: [...shapes], isDone: false });
      }
      setRead({ key, shapes, isDone: true });
    };
    void readAll();
    return () => {
      isHere = false;
    };
  }, [key]);
  return read?.key === key ? read : { shapes: [], isDone: false };
}
