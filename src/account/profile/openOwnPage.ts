import { NavigationService } from '@/app/navigation/NavigationService';
import type { Routes } from '@/app/navigation/Routes';
import { LoginHelper } from '@/app/session/LoginHelper';

/** Opens a page about the user. Guests are led to the sign-in. */
export function openOwnPage(name: keyof Routes) {
  if (LoginHelper.checkLogin()) NavigationService.navigate(name);
}
