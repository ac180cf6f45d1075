import { type Point, Points } from '@/ui/components/guides/parts';
import { Box } from '@/ui/components/layout/Box';

/** What to keep in mind. */
export const NoteBox = ({ title, children }: { title?: string; children: readonly Point[] }) => (
  <Box title={title}>
    <Points>{children}</Points>
  </Box>
);
