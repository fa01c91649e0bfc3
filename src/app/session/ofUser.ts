import { UserModel } from './UserModel';

/**
 * A store for what belongs to the signed-in user: `const wallet = ofUser(() => new Wallet())`, and `wallet()` is the
 * present user's. It starts anew whenever the user changes. A late answer lands in the former store, which nobody reads.
 */
export function ofUser<Store>(create: () => Store) {
  let owner: string | undefined;
  let store: Store;
  return () => {
    if (owner !== UserModel.token) {
      owner = UserModel.token;
      store = create();
    }
    return store;
  };
}
