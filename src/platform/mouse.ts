/** Only browsers have one. */
export function swipeWithMouse() {}
