/*
 * Gives the gallery one button for each of the two web screens. A press goes through the openers
 * to a guide from the settings, so the page opens as a screen of its own and not inside the
 * gallery.
 */
import { useAppNavigation } from '@/platform/navigation';
import { settings } from '@/settings';
import type { GallerySection } from '@/ui/gallery/types';

import { TextButton } from '../buttons/TextButton';
import { OpenControlledWebviewPage, OpenMatchingGuide } from './openers';

function Common() {
  const navigation = useAppNavigation();
  return <TextButton title="열기" isOutline onPress={() => OpenMatchingGuide(navigation)} />;
}

/**
 * Hands over the address alone, which shows what the screen does by default.
 */
function Controlled() {
  const navigation = useAppNavigation();
  const uri = settings.guides.ranking;
  return (
    <TextButton
      title="열기"
      isOutline
      onPress={() => OpenControlledWebviewPage(navigation, { uri })}
    />
  );
}

export default {
  title: '웹 페이지',
  items: [
    { name: 'CommonWebView', render: Common },
    { name: 'ControlledWebView', render: Controlled },
  ],
} satisfies GallerySection as GallerySection;
