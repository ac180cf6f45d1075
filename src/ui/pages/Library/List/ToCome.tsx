import { PageMessage } from '@/ui/components/layout/PageMessage';

/** Holds the place of a list that is still to come. */
export const ToCome = () => (
  <PageMessage title="준비 중이에요" text={'조금만 기다려 주세요.\n곧 만나보실 수 있어요.'} />
);
