import { type ComponentProps, useContext } from 'react';
import { MainButton } from '@/ui/buttons/MainButton';
import { CloseOverlay } from './OverlayHost';

/** A button that closes the sheet or box in which it stands, and then does its own. */
export function SheetButton({ onPress, ...button }: ComponentProps<typeof MainButton>) {
  const close = useContext(CloseOverlay);
  return <MainButton {...button} onPress={() => close() && onPress?.()} />;
}
