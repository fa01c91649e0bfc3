import { AppModel } from '@/app/AppModel';
import { UserModel } from './UserModel';

/**
 * A store for what belongs to the signed-in user: `const wallet = ofUser(() => new Wallet())`, and `wallet()` is the
 * present user's. It starts anew whenever the user changes. A late answer lands in the former store, which nobody reads.
 */
export const ofUser = <Store>(create: () => Store) => ownedBy(() => `${AppModel.country} ${UserModel.token}`, create);

/** The same for what a country's server tells everybody. */
export const ofCountry = <Store>(create: () => Store) => ownedBy(() => AppModel.country, create);

function ownedBy<Store>(findOwner: () => string, create: () => Store) {
  let owner: string | undefined;
  let store: Store;
  return () => {
    const present = findOwner();
    if (owner !== present) {
      owner = present;
      store = create();
    }
    return store;
  };
}
