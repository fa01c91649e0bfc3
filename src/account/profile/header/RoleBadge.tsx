/*
 * Shows the picture for the role that the profile names, in the light or dark version. The role
 * also serves as the spoken label, since a picture says nothing to a screen reader.
 */
import { useContext } from 'react';
import { Image } from 'react-native';
import type { TeamRole } from '@/app/session/role';
import { Look } from '@/ui/Look';
import { shownRole } from '../shownRole';

type Badge = { light: number; dark: number };

/**
 * Partial, because a role may go without a badge: Wenlo has no entry, so the lookup gives
 * undefined and nothing is drawn.
 */
const badges: Partial<Record<TeamRole, Badge>> = {
  Marbel: { light: require('@/res/my/black/marbel.png'), dark: require('@/res/my/black/marbel.png') },
  Dervan: { light: require('@/res/my/dervan.png'), dark: require('@/res/my/black/dervan_d.png') },
  'Tollan Pro': { light: require('@/res/my/black/tollan_pro.png'), dark: require('@/res/my/black/tollan_pro.png') },
  Tollan: { light: require('@/res/my/tollan.png'), dark: require('@/res/my/black/tollan_d.png') },
};

/** The user's place in the teams. */
export function RoleBadge() {
  const { isDark } = useContext(Look);
  const role = shownRole();
  const badge = badges[role];
  return badge ? <Image source={isDark ? badge.dark : badge.light} accessible accessibilityLabel={role} /> : null;
}
