/** Only browsers have them. */
export function followOtherTabs() {}
