/** Only browsers have a focus that stays behind. */
export function useFocusOnTop(_top?: object, _showing?: number) {}
