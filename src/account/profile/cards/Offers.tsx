/*
 * Chooses the offers for a signed-in user and shows nothing to guests. The place for entering a
 * code stands by itself, while the other offers share a carousel that turns every three seconds.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { showFillInviteCode } from '@/app/session/role';
import { UserModel } from '@/app/session/UserModel';
import { usesLine } from '@/app/share/contact';
import { isEmptyStr } from '@/app/tools/texts';
import { FillInviteCode } from '@/team/FillInviteCode';
import { Carousel } from '@/ui/display/Carousel';
import { PageDots } from '@/ui/display/PageDots';
import { ContactOffer } from './ContactOffer';
import { InviteOffer } from './InviteOffer';

/** What the user can still do: enter an inviter's code, say how to be reached, invite others. */
export const Offers = observer(function Offers() {
  const { isLogin, userInfo } = UserModel;
  if (!isLogin) return null;
  const contact = usesLine() ? userInfo.line : userInfo.whatsApp;
  // Has three outcomes: true shows the field, false offers to invite others instead, and anything
  // else keeps an empty box of the same size, so that what is below doesn't jump.
  const mayEnterCode = showFillInviteCode();
  // With no contact and a false answer there are two cards and dots; with a contact and a true
  // answer the list is empty and the carousel is left out. The length is also the carousel's key,
  // so going from two cards to one mounts a new carousel.
  const offers = [...(isEmptyStr(contact) ? [ContactOffer] : []), ...(mayEnterCode === false ? [InviteOffer] : [])];
  return (
    <>
      {mayEnterCode !== false && <View style={[styles.offers, styles.code]}>{mayEnterCode && <FillInviteCode />}</View>}
      {offers.length > 0 && (
        <Carousel
          key={offers.length}
          items={offers}
          style={styles.offers}
          turnEvery={3000}
          renderItem={(Offer) => <Offer />}
          renderOver={(page) => offers.length > 1 && <PageDots count={offers.length} page={page} />}
        />
      )}
    </>
  );
});

const styles = StyleSheet.create({
  offers: { aspectRatio: 343 / 82, minHeight: 82, marginHorizontal: 12 },
  code: { justifyContent: 'center' },
});
