/**
 * What a page tells of itself in its `og:` meta tags. `GetOGData` fetches the page, throws on an
 * answer that is not ok, and hands the HTML to `readOpenGraph`.
 */
export interface OpenGraphData {
  /** The address asked for. */
  url: string;
  title?: string;
  description?: string;
  image?: string;
}

const entities: Record<string, string> = {
  '&quot;': '"',
  '&#39;': "'",
  '&lt;': '<',
  '&gt;': '>',
  '&amp;': '&',
};

/**
 * The space before the name keeps `content` from matching inside `data-content`. Entities are
 * replaced in one pass, so `&amp;lt;` becomes `&lt;` and not `<`.
 */
const attribute = (tag: string, name: string) =>
  new RegExp(`\\s${name}\\s*=\\s*(?:"([^"]*)"|'([^']*)')`, 'i')
    .exec(tag)
    ?.slice(1)
    .find((value) => value !== undefined)
    ?.replace(/&(quot|#39|lt|gt|amp);/g, (entity) => entities[entity]);

export function readOpenGraph(url: string, html: string): OpenGraphData | undefined {
  const tags = html.match(/<meta\s[^>]*>/gi) ?? [];
  const read = (name: string) => {
    const tag = tags.find((meta) => attribute(meta, 'property') === `og:${name}`);
    return tag && attribute(tag, 'content');
  };
  const [title, description, image] = ['title', 'description', 'image'].map(read);
  // Only undefined counts as missing: a page whose title is present but empty still yields a
  // record.
  return (title ?? description ?? image) === undefined
    ? undefined
    : { url, title, description, image };
}

export async function GetOGData(url: string): Promise<OpenGraphData | undefined> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`${url} answered ${response.status}`);
  return readOpenGraph(url, await response.text());
}
