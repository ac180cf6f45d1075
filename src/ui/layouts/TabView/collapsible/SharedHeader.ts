import { followScroll } from './followScroll';

/** One header over several scrolling pages, as if it stood at the top of each. */
export class SharedHeader {
  private readonly pages = new Map<number, HTMLElement>();
  private element: HTMLElement | null = null;
  private height = 0;
  private current: number;
  private offset = 0;
  private stopFollowing?: () => void;

  constructor(current: number) {
    this.current = current;
  }

  /** `height`: how far the header scrolls away. */
  place(element: HTMLElement | null, height: number) {
    this.element = element;
    this.height = height;
    this.follow();
  }

  get page() {
    return this.pages.get(this.current);
  }

  add(index: number, page: HTMLElement) {
    this.pages.set(index, page);
    this.join(page);
    if (index === this.current) this.follow();
    return () => {
      if (index === this.current) this.remember();
      if (this.pages.get(index) === page) this.pages.delete(index);
    };
  }

  moveTo(index: number) {
    if (index === this.current) return;
    this.align();
    this.current = index;
    this.follow();
  }

  /** Scrolls the other pages to where the header stands on the current one. */
  align() {
    this.remember();
    for (const page of this.pages.values()) if (page !== this.page) this.join(page);
  }

  private remember() {
    if (this.page) this.offset = Math.min(this.page.scrollTop, this.height);
  }

  private join(page: HTMLElement) {
    const isAway = this.offset >= this.height;
    if (!isAway || page.scrollTop < this.height) page.scrollTop = this.offset;
  }

  private follow() {
    this.stopFollowing?.();
    const { element, page } = this;
    this.stopFollowing = element && page ? followScroll(element, page, this.height) : undefined;
  }
}
