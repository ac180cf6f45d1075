import type { ChatModuleType } from '@/records/chat';
import type { Id } from '@/utils/ids';

type Ask = (method: string, ids: string[]) => Promise<unknown>;

/**
 * The rooms whose messages screens want to hear. Several may want the same one; the hub is asked
 * once on each connection, and told only what has changed.
 */
export class HeardRooms {
  private readonly wanted = new Map<string, number>();
  private asked = new Set<string>();
  private heard = new Set<string>();
  private isSettling = false;
  /** While a connection stands: its module, and how to ask it. */
  private current?: { module: ChatModuleType; ask: Ask };

  constructor(private readonly onHeard: () => void) {}

  want(module: ChatModuleType, ids: readonly Id[]): () => void {
    const keys = ids.map((id) => `${module} ${id}`);
    for (const key of keys) this.wanted.set(key, (this.wanted.get(key) ?? 0) + 1);
    this.settleSoon();
    return () => {
      for (const key of keys) {
        const others = (this.wanted.get(key) ?? 0) - 1;
        if (others > 0) this.wanted.set(key, others);
        else this.wanted.delete(key);
      }
      this.settleSoon();
    };
  }

  /** True from the moment on from which no message of the room is missed. */
  hears = (module: ChatModuleType, id: Id) =>
    this.current?.module === module && this.heard.has(String(id));

  begin(module: ChatModuleType, ask: Ask) {
    this.end();
    this.current = { module, ask };
    this.settle();
  }

  end() {
    this.current = undefined;
    this.asked = new Set();
    this.heard = new Set();
  }

  /** A screen that takes over from another wants the same rooms a moment later. */
  private settleSoon() {
    if (this.isSettling) return;
    this.isSettling = true;
    queueMicrotask(() => {
      this.isSettling = false;
      this.settle();
    });
  }

  private settle() {
    const { current } = this;
    if (!current) return;
    const prefix = `${current.module} `;
    const wanted = new Set(
      [...this.wanted.keys()]
        .filter((key) => key.startsWith(prefix))
        .map((key) => key.slice(prefix.length)),
    );
    const added = [...wanted].filter((id) => !this.asked.has(id));
    const gone = [...this.asked].filter((id) => !wanted.has(id));
    this.asked = wanted;
    if (gone.length) {
      for (const id of gone) this.heard.delete(id);
      void current.ask('DisconnectRooms', gone);
    }
    if (!added.length) return;
    void current.ask('ConnectRooms', added).then(() => {
      if (this.current !== current) return;
      for (const id of added) if (this.asked.has(id)) this.heard.add(id);
      this.onHeard();
    });
  }
}
