interface Size {
  width: number;
  height: number;
}

/** How much of the screen's height the picture may take. */
const SHARE = 0.65;

/** The picture as large as the screen has room for, whole. */
export function fitPicture(picture: Size | undefined, screen: Size): Size {
  const height = screen.height * SHARE;
  if (!picture?.width || !picture.height) return { width: screen.width, height };
  const ratio = picture.height / picture.width;
  return height < screen.width * ratio
    ? { width: height / ratio, height }
    : { width: screen.width, height: screen.width * ratio };
}

const place = (x: number, y: number) => `${Math.round(x)} ${Math.round(y)}`;

/** A touch that does not move leaves a dot. */
export const beginStroke = (x: number, y: number) => `M${place(x, y)}l0 0`;

export const extendStroke = (stroke: string, x: number, y: number) => `${stroke}L${place(x, y)}`;
