export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface Grid {
  columns: number;
  rows: number;
  offsetX: number;
  offsetY: number;
}

/** The largest box of a picture's shape that a page of that size can hold, centred in it. */
export function fitPicture(
  picture: { width: number; height: number },
  page: { width: number; height: number },
): Box {
  const ratio = picture.width / picture.height;
  const isWide = ratio > page.width / page.height;
  const width = isWide ? page.width : page.height * ratio;
  const height = isWide ? page.width / ratio : page.height;
  return { x: (page.width - width) / 2, y: (page.height - height) / 2, width, height };
}

/** Of a capture of many screens nobody could read a whole: it fills the width, and scrolls. */
const LONG = 3.5;

export function fitEnlarged(
  picture: { width: number; height: number },
  page: { width: number; height: number },
): Box {
  if (picture.height < picture.width * LONG) return fitPicture(picture, page);
  const width = Math.min(page.width, page.height);
  const height = (width * picture.height) / picture.width;
  return { x: (page.width - width) / 2, y: 0, width, height };
}

const tilesAlong = (length: number, tile: number) => {
  const whole = Math.floor(length / tile);
  return Math.max(1, length - whole * tile > tile / 2 ? whole + 1 : whole);
};

/** Square tiles over a box, centred on it; the outermost may reach beyond its edges. */
export function tileGrid({ width, height }: Box, tile: number): Grid {
  const columns = tilesAlong(width, tile);
  const rows = tilesAlong(height, tile);
  return {
    columns,
    rows,
    offsetX: (width - columns * tile) / 2,
    offsetY: (height - rows * tile) / 2,
  };
}
