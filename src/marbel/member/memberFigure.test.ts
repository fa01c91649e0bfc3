/*
 * Checks which parts `whose` lets into the sum, and that a missing part adds 0.
 */
import { memberFigure, Whose } from './memberFigure';

/**
 * One amount is text: together with 200 it must give 1700, not '1500200'.
 */
const member = { gmvEstToUpper: '1500', gmvEstLowerToUpperUpper: 200, salesQuantityToUpper: 3 };

test.each([
  ['sales', 'all', 1700],
  ['sales', 'own', 1500],
  ['sales', 'lower', 200],
  ['pieces', 'all', 3], // a part that is missing counts as 0
  ['pieces', 'lower', 0],
] as const)('%s of %s', (figure, whose, sum) => expect(memberFigure(member, figure, Whose[whose])).toBe(sum));
