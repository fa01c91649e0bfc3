import { observer } from 'mobx-react';
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { outOfReach } from '@/platform/outOfReach';
import { useFocusOnTop } from '@/platform/useFocusOnTop';
import { BareLayer } from './BareLayer';
import type { Overlay } from './Overlay';
import { OverlayGuard } from './OverlayGuard';
import { OverlayLayer } from './OverlayLayer';

/** Closes what a component is drawn in, whichever overlay that is, and says whether it was still open. */
export const CloseOverlay = createContext((): boolean => true);

/** Changes which overlays the page has in which a component is drawn. */
const ChangeOverlays = createContext((_change: (overlays: Overlay[]) => Overlay[]) => {});

/** A page, or all of them, with the overlays above. A phone that reads aloud leaves out what an open one covers. */
export const OverlayRoot = observer(function OverlayRoot({ children }: { children: ReactNode }) {
  const [overlays, change] = useState<Overlay[]>([]);
  const top = overlays.findLast(({ isOpen, options }) => isOpen && !options.isBare);
  useFocusOnTop(top, top?.showing);
  return (
    <ChangeOverlays.Provider value={change}>
      <View style={styles.below} collapsable={false} aria-hidden={!!top} {...outOfReach(!!top)}>
        {children}
      </View>
      {overlays.map((overlay, index) => {
        const { element, options, showing, hide, hideNoAnimated } = overlay;
        if (!element) return null;
        const Layer = options.isBare ? BareLayer : OverlayLayer;
        return (
          <Layer key={index} overlay={overlay} isCovered={!!top && overlay !== top}>
            <CloseOverlay.Provider key={showing} value={() => overlay.showing === showing && hide()}>
              <OverlayGuard onFailure={hideNoAnimated}>{element}</OverlayGuard>
            </CloseOverlay.Provider>
          </Layer>
        );
      })}
    </ChangeOverlays.Provider>
  );
});

/** Gives an overlay its place above the page in which this stands. The last one lies on top. */
export function OverlayHost({ overlay }: { overlay: Overlay }) {
  const change = useContext(ChangeOverlays);
  useEffect(() => {
    change((overlays) => [...overlays, overlay]);
    return () => {
      change((overlays) => overlays.filter((other) => other !== overlay));
      overlay.hideNoAnimated(); // it belongs to a page that is gone
    };
  }, []);
  return null;
}

const styles = StyleSheet.create({
  below: { flex: 1 },
});
