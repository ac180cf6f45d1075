/*
 * Shows `PaymentMethodCards` without and with the button for more. Each sample holds its choice in
 * its own state, empty at first, so that pressing a card marks it.
 */
import { useState } from 'react';

import type { LessonPaymentMethod } from '@/records/request';
import type { GallerySection } from '@/ui/gallery/types';

import { PaymentMethodCards } from './PaymentMethodCards';

const cards = (name: string, onMorePress?: () => void) => ({
  name,
  render: function Cards() {
    const [chosen, setChosen] = useState<LessonPaymentMethod>();
    return <PaymentMethodCards chosen={chosen} onChosen={setChosen} onMorePress={onMorePress} />;
  },
});

export default {
  title: '결제',
  items: [cards('PaymentMethodCards'), cards('PaymentMethodCards, onMorePress', () => {})],
} satisfies GallerySection;
