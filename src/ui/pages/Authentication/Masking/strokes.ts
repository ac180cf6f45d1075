interface Size {
  width: number;
  height: number;
}

/** The picture as large as there is room for, whole. */
export function fitPicture(picture: Size | undefined, { width, height }: Size): Size {
  if (!picture?.width || !picture.height) return { width, height };
  const ratio = picture.height / picture.width;
  return height < width * ratio
    ? { width: height / ratio, height }
    : { width, height: width * ratio };
}

const place = (x: number, y: number) => `${Math.round(x)} ${Math.round(y)}`;

/** A touch that does not move leaves a dot. A canvas draws no line without any length. */
export const beginStroke = (x: number, y: number) => `M${place(x, y)}l.1 0`;

export const extendStroke = (stroke: string, x: number, y: number) => `${stroke}L${place(x, y)}`;
