import { createContext } from 'react';
import { Colors } from './Colors';

const light = {
  isDark: false,
  page: '#F8F8F8',
  card: Colors.white,
  text: Colors.black_1A1A1A,
  faintText: Colors.gray_808080,
  line: Colors.gray_F2F2F2,
};

export type Looks = typeof light;

const dark: Looks = {
  isDark: true,
  page: '#141416',
  card: '#202022',
  text: Colors.white,
  faintText: Colors.gray_B3B3B3,
  line: 'rgba(255, 255, 255, 0.08)',
};

export const lookOf = (isDark: boolean) => (isDark ? dark : light);

/** The colours of whatever can stand on light and dark pages alike. A dark page provides `lookOf(true)`. */
export const Look = createContext(light);
