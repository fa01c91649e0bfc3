import { type ComponentType, lazy, Suspense } from 'react';

/**
 * For components with large libraries that few pages need. They load when the component is first drawn:
 * `const ZoomPictures = loadLater(async () => (await import('./gestureViews')).ZoomPictures);`
 */
export function loadLater<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const Loaded = lazy(async () => ({ default: await load() })) as ComponentType<Props>;
  return (props: Props) => (
    <Suspense>
      <Loaded {...props} />
    </Suspense>
  );
}
