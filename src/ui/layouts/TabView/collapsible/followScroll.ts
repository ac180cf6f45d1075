declare const ScrollTimeline: new (options: { source: Element }) => AnimationTimeline;

const moved = (distance: number) => `translateY(${-distance}px)`;

/** Moves an element up with a page, `distance` at most. */
export function followScroll(element: HTMLElement, page: HTMLElement, distance: number) {
  // Scrolling runs ahead of the scripts; such an animation keeps in step with it.
  if (typeof ScrollTimeline === 'function') {
    const animation = element.animate(
      { transform: [moved(0), moved(distance)] },
      {
        timeline: new ScrollTimeline({ source: page }),
        rangeStart: '0px',
        rangeEnd: `${Math.max(distance, 1)}px`,
        fill: 'both',
      },
    );
    return () => animation.cancel();
  }
  const move = () => {
    element.style.transform = moved(Math.min(page.scrollTop, distance));
  };
  move();
  page.addEventListener('scroll', move, { passive: true });
  return () => page.removeEventListener('scroll', move);
}
