import { type ComponentProps, useContext } from 'react';
import { MainButton } from '@/ui/buttons/MainButton';
import { CloseOverlay } from './OverlayHost';

type Props = Omit<ComponentProps<typeof MainButton>, 'onPress'> & {
  /** Says whether it is done. */
  onPress: () => Promise<boolean>;
};

/** A button that closes the sheet in which it stands, but only once its own is done: nothing is lost before. */
export function SendButton({ onPress, ...button }: Props) {
  const close = useContext(CloseOverlay);
  return <MainButton {...button} onPress={async () => (await onPress()) && close()} />;
}
