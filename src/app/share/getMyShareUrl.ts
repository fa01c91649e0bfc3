import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { UserModel } from '@/app/session/UserModel';
import { getWebCountryLang } from '@/app/tools/webAddress';

/** The page where others sign up through the user's invitation. */
export const getMyShareUrl = () =>
  `${ApiEnvironment.getAdminHost()}/app/newUserAuthorize?code=${UserModel.userInfo.account}${getWebCountryLang()}`;
