import { ThrottledPressable, type ThrottledPressableProps } from './ThrottledPressable';

interface Props extends Omit<ThrottledPressableProps, 'role'> {
  /** With a label it tells what the controls inside belong to. */
  role?: 'group';
}

/**
 * Makes the target of a control inside it larger, such as a card that holds buttons, too. By itself
 * it is nothing to the keyboard and to screen readers: the control inside does the same.
 */
export const PressArea = ({ role, ...props }: Props) => (
  <ThrottledPressable {...props} role={role} accessible={false} tabIndex={-1} />
);
