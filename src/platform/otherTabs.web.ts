/** Where somebody signs in or out in another tab, the application begins anew in this one: both have one session. */
export const followOtherTabs = () => addEventListener('storage', ({ key }) => key === 'token' && location.reload());
