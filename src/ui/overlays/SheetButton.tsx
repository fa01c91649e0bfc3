import { type ComponentProps, useContext } from 'react';
import { BButton } from '@/ui/buttons/BButton';
import { CloseOverlay } from './OverlayHost';

/** A button that closes the sheet or box in which it stands, and then does its own. */
export function SheetButton({ onPress, ...button }: ComponentProps<typeof BButton>) {
  const close = useContext(CloseOverlay);
  return <BButton {...button} onPress={() => close() && onPress?.()} />;
}
