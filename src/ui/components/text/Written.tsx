import { HyperLinkTextContainer } from '../labels/HyperLinkTextContainer';
import { Value } from './Fact';

/** What a member wrote, with its web addresses as links. */
export const Written = ({ children }: { children?: string }) =>
  children ? (
    <HyperLinkTextContainer>
      <Value>{children}</Value>
    </HyperLinkTextContainer>
  ) : null;
