import { Waiting } from '@/ui/overlays/Waiting';

/**
 * For pages to come. The `LoadingSign` in the middle of the screen, for code that draws no page of its own. Unlike
 * `LoadingToast` it leaves everything around it usable: `Loading.during(request)`, or `Loading.during(request, 'dark')`
 * over a dark page.
 */
export const Loading = new Waiting<'dark'>();
