import { TestDragView as DragView } from '@/app/debug/drag/TestDragView';

/**
 * The views that need the large libraries for gestures. They load together: what several scripts have in common, Metro
 * moves into the first one, and the start would wait for it.
 */
export { ZoomPictures } from './media/ZoomPictures';

/** Not in a release, which has no debug page. */
export const TestDragView = (process.env.EXPO_PUBLIC_PROFILE !== 'release' && DragView) as typeof DragView;
