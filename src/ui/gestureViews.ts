/**
 * The views that need the large libraries for gestures. They load together: what several scripts have in common, Metro
 * moves into the first one, and the start would wait for it.
 */
export { TestDragView } from '@/app/debug/drag/TestDragView';
export { ZoomPictures } from './media/ZoomPictures';
