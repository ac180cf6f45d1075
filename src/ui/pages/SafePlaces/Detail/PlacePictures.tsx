import { useScreenSize } from '@/platform/screen';
import type { SafePlaceDetail } from '@/records/safePlace';
import { Color, Style } from '@/theme';
import { UrlImageSliderWithSourceText } from '@/ui/components/images/UrlImageSlider';

/** Only pictures that say where they come from are shown. */
export function PlacePictures({ pictures }: { pictures: SafePlaceDetail['safePlaceImage'] }) {
  const { width } = useScreenSize();
  if (!pictures?.length) return null;
  return (
    <UrlImageSliderWithSourceText
      images={pictures.flatMap(({ fileUrl, source }) =>
        fileUrl && source ? { url: fileUrl, source } : [],
      )}
      resizeMode="cover"
      width={width}
      height={(width * 9) / 16}
      style={ground}
    />
  );
}

const ground = Style({ bgColor: Color.Grayscale_1 });
