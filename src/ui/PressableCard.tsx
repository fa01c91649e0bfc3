import { type ComponentProps, createContext, useContext } from 'react';
import { UIButton } from './buttons/UIButton';

type Props = ComponentProps<typeof UIButton>;

const Press = createContext<Props['onPress']>(undefined);

/**
 * A card with buttons of its own. It can be pressed everywhere. But a phone that reads aloud takes a button as one
 * element, and nobody would get to those within: for it the card's button is the `CardFace`, and the others lie beside.
 */
export const PressableCard = (props: Props) => (
  <Press.Provider value={props.onPress}>
    <UIButton accessible={false} accessibilityRole="none" role="group" focusable={false} {...props} />
  </Press.Provider>
);

/** What tells what the card is about. It holds no other button. */
export const CardFace = (props: Omit<Props, 'onPress'>) => <UIButton {...props} onPress={useContext(Press)} />;
