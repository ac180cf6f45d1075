import { type ComponentProps, type ComponentType, lazy, Suspense } from 'react';

/** Pictures stand in every list, the viewer opens rarely: its code loads with the first opening. */
function onDemand<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  const Viewer = lazy(load) as unknown as ComponentType<Props>;
  return function OnDemand(props: Props) {
    return (
      <Suspense fallback={null}>
        <Viewer {...props} />
      </Suspense>
    );
  };
}

export const ImageViewer = onDemand<ComponentProps<typeof import('./ImageViewer').default>>(
  () => import('./ImageViewer'),
);
export const SlideViewer = onDemand<
  ComponentProps<typeof import('./SlideFullscreenImageView').default>
>(() => import('./SlideFullscreenImageView'));
