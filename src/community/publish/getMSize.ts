/** Bytes in MiB. What is no number gives 0. */
export const getMSize = (bytes?: number | string | null) => (Number(bytes) || 0) / 1024 / 1024;
