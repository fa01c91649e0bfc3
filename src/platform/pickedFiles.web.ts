/** A browser keeps what was picked in its memory. */
export const pickedFiles = (): { uri: string; size: number; exists: boolean; delete(): void }[] => [];
