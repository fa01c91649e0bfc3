/*
 * Gathers the Thai texts, one JSON file for each section, into the table that the type
 * `Translations` asks for.
 */
import type { Translations } from '../Translations';
import active from './active.json';
import aitools from './aitools.json';
import community from './community.json';
import component from './component.json';
import diagnosis from './diagnosis.json';
import error from './error.json';
import goods from './goods.json';
import home from './home.json';
import income from './income.json';
import index from './index.json';
import interlock from './interlock.json';
import invite from './invite.json';
import login from './login.json';
import login_view from './login_view.json';
import marbel from './marbel.json';
import mission from './mission.json';
import monitor from './monitor.json';
import my from './my.json';
import myIncome from './myIncome.json';
import permission from './permission.json';
import search from './search.json';
import selection from './selection.json';
import spoken from './spoken.json';
import tab from './tab.json';
import team from './team.json';

/**
 * The texts of `index` are spread, so they are found without the name of a section; a section of
 * the same name would win, as it comes later. A missing key doesn't compile. One too many inside
 * an imported file does, and only shows in the test that compares the languages.
 */
export const thTranslations: Translations = {
  ...index,
  active,
  aitools,
  community,
  component,
  diagnosis,
  error,
  goods,
  home,
  income,
  interlock,
  invite,
  login,
  login_view,
  marbel,
  mission,
  monitor,
  my,
  myIncome,
  permission,
  search,
  selection,
  spoken,
  tab,
  team,
};
