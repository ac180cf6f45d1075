/** What follows the first picture of the home comes in one file. */
export { Above } from './Above';
export { Below } from './Below';
