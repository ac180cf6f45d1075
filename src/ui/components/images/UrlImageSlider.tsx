/*
 * Turns a list of pictures into pages for `ImageSlider`. The addresses, captions and pages all
 * come from the same array, so their positions agree.
 */
import { ImageSlider, type ImageSliderProps } from './ImageSlider';
import { UrlImage, type UrlImageProps } from './UrlImage';

interface SourcedImage {
  url: string;
  /** Where it comes from, printed on it. */
  source?: string;
}

interface SliderProps<Image> extends ImageSliderProps {
  images: readonly Image[];
  resizeMode?: UrlImageProps['resizeMode'];
}

export function UrlImageSliderWithSourceText({
  images,
  resizeMode = 'contain',
  ...props
}: SliderProps<SourcedImage>) {
  // Read from `props` without being taken out, because the slider needs them as well as each
  // picture, which fills a whole page.
  const { width, height } = props;
  return (
    <ImageSlider
      {...props}
      imageUrls={images.map(({ url }) => url)}
      texts={images.map(({ source }) => source)}
      images={images.map((image, index) => (
        <UrlImage key={index} {...image} width={width} height={height} resizeMode={resizeMode} />
      ))}
    />
  );
}

/**
 * Without a `source` no caption is drawn, and the slider's label for the page carries no extra
 * text.
 */
export const UrlImageSlider = ({ images, ...props }: SliderProps<string>) => (
  <UrlImageSliderWithSourceText {...props} images={images.map((url) => ({ url }))} />
);
