import { useScreenSize } from '@/platform/screen';
import type { SafePlaceDetail } from '@/records/safePlace';
import { Color, Style } from '@/theme';
import { UrlImageSliderWithSourceText } from '@/ui/components/images/UrlImageSlider';

/** Only pictures that say where they come from are shown. */
export function PlacePictures({ pictures }: { pictures: SafePlaceDetail['safePlaceImage'] }) {
  const { width, height } = useScreenSize();
  if (!pictures?.length) return null;
  return (
    <UrlImageSliderWithSourceText
      images={pictures.flatMap(({ fileUrl, source }) =>
        fileUrl && source ? { url: fileUrl, source } : [],
      )}
      resizeMode="cover"
      width={width}
      // On a tablet that lies on its side nothing else would be in reach.
      height={Math.min((width * 9) / 16, height / 3)}
      style={ground}
    />
  );
}

const ground = Style({ bgColor: Color.Grayscale_1 });
