import { Section } from '@/ui/components/layout/Section';

import { NoteBox } from '../shared/NoteBox';

/** When a coupon can be given back. */
export const RefundPolicy = ({ partner }: { partner: string }) => (
  <Section>
    <NoteBox title="쿠폰 환불정책 안내">
      {[
        `벨모과외 학습자료 캐시로 구매한 쿠폰은 구매 후 7일 이내에, ${partner} 홈페이지에 등록하거나 사용하지 않은 경우에만 취소할 수 있습니다.`,
        '쿠폰 취소는 벨모과외 고객센터로 요청해주시면 학습자료 캐시로 환불해드립니다.',
        '환불에는 영업일 기준 1~2일이 소요될 수 있습니다.',
        `${partner} 사이트에서 구매한 상품은 ${partner}의 환불정책을 따르며, 상품에 대한 문의는 ${partner} 고객센터로 해주세요.`,
      ]}
    </NoteBox>
  </Section>
);
