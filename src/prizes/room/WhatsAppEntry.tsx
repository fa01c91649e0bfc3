import { useState } from 'react';
import { Dimensions, Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Size } from '@/platform/Size';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { FloatingEntry } from '@/ui/display/FloatingEntry';
import type { Place } from '@/ui/display/restingPlace';

const SIZE = 78;
/** What the page's header and its buttons need. */
const TOP = 78;
const BOTTOM = 14;

/** How far above the page's foot it begins. */
const startHeight = () => Dimensions.get('window').height / 5 - 16;

/** The way to the WhatsApp groups. Once closed it stays away until the page is opened anew. */
export function WhatsAppEntry() {
  const [isClosed, setClosed] = useState(false);
  if (isClosed) return null;
  return (
    <FloatingEntry
      label={I18n.t('active.group.navTitle')}
      start={{ x: 0, y: startHeight() }}
      rest={withinScreen}
      onPress={() => NavigationService.navigate('WhatsAppGroupsPage')}
      beside={
        <UIButtonWithImage
          source={require('@/res/home/reward/close.png')}
          label={I18n.t('spoken.close')}
          btnStyle={styles.close}
          onPress={() => setClosed(true)}
        />
      }
    >
      <Image source={require('@/res/activity/group_entry.png')} />
    </FloatingEntry>
  );
}

/** Free space at the end of the page: everything above it can be scrolled away from below the entry. */
export const SpaceBelowEntry = () => <View style={{ height: startHeight() + SIZE }} />;

const withinScreen = ({ x, y }: Place, { width, height }: Size) => ({
  x: Math.min(Math.max(0, x), width - SIZE),
  y: Math.min(Math.max(BOTTOM, y), height - TOP - SIZE),
});

const styles = StyleSheet.create({
  close: { position: 'absolute', top: -22, right: -6, padding: 14 },
});
