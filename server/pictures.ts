/*
 * Keeps uploaded pictures in memory, under names that `keep` gives out as URLs and `get` and
 * `isSame` look up again.
 */
import type { Picture } from '@/records/user';
import { Refusal } from './call';
import { FILES } from './http';

interface StoredPicture {
  type: string;
  bytes: Buffer;
}

const signatures: [type: string, start: Buffer][] = [
  ['image/png', Buffer.from([0x89, 0x50, 0x4e, 0x47])],
  ['image/jpeg', Buffer.from([0xff, 0xd8, 0xff])],
  ['image/gif', Buffer.from('GIF8')],
  ['image/webp', Buffer.from('RIFF')],
];

/** The pictures that members sent, kept in memory and served back under a URL of their own. */
export class Pictures {
  private readonly held = new Map<string, StoredPicture>();

  keep(fileData: string): Required<Pick<Picture, 'fileUrl'>> & { id: number } {
    const bytes = Buffer.from(String(fileData).replace(/^data:[^,]*,/, ''), 'base64');
    // The first bytes decide the type; what a data URL claims is cut off above.
    const type = signatures.find(([, start]) => bytes.subarray(0, start.length).equals(start))?.[0];
    if (!type) throw new Refusal('사진 파일만 올릴 수 있어요.');
    // Stays unique because nothing is taken out of the map.
    const id = this.held.size + 1;
    this.held.set(`sent-${id}`, { type, bytes });
    return { id, fileUrl: `${FILES}sent-${id}` };
  }

  get(name: string) {
    return this.held.get(name);
  }

  isSame(...pictures: Picture[]): boolean {
    const [a, b] = pictures.map(
      ({ fileUrl }) => this.get(fileUrl?.replace(FILES, '') ?? '')?.bytes,
    );
    // A picture that is not held here equals nothing, not even itself.
    return !!a && !!b && a.equals(b);
  }
}
