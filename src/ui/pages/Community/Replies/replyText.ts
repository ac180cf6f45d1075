import { Parser } from '@/utils/Parser';

/** What a reply says, without the elements around the names in it. */
export const replyText = (ment: string | undefined) =>
  Parser.escapeCharacters(ment?.replace(/<alpha-tag\b[^<>]*>([^<\n]*)<\/alpha-tag>/g, '$1'));
