import { Component, type ReactNode } from 'react';
import { Dimensions, ScrollView, View } from 'react-native';
import { Draggable } from './Draggable';

export type TileState = {
  tileSize: number;
  /** Some tile is being dragged. */
  draggingActive: boolean;
  /** This one is. */
  isActive: boolean;
};

type Props<Item> = {
  /** In their first order. */
  items: Item[];
  renderItem: (item: Item, state: TileState) => ReactNode;
  onOrderUpdate: (items: Item[]) => void;
  /** How many tiles are as wide as the screen, with the gaps between them. */
  itemsInRowCount: number;
  gap: number;
};

type State<Item> = { order: Item[]; dragged?: Item };

/** A row of tiles that are put into another order: a long press lifts one, and the others make way. */
export class DragAndDrop<Item extends { id: string }> extends Component<Props<Item>, State<Item>> {
  state: State<Item> = { order: this.props.items };

  render() {
    const { items, renderItem, itemsInRowCount, gap } = this.props;
    const { order, dragged } = this.state;
    const tileSize = (Dimensions.get('window').width - (itemsInRowCount + 1) * gap) / itemsInRowCount;
    const slot = tileSize + gap;
    return (
      <ScrollView horizontal showsHorizontalScrollIndicator={false} scrollEnabled={!dragged}>
        <View style={{ width: items.length * slot + gap, height: tileSize + 2 * gap }}>
          {items.map((item) => (
            <Draggable
              key={item.id}
              x={gap + order.indexOf(item) * slot}
              y={gap}
              onLift={() => this.setState({ dragged: item })}
              onMove={(x) => this._move(item, Math.round((x - gap) / slot))}
              onDrop={this._drop}
            >
              {renderItem(item, { tileSize, draggingActive: !!dragged, isActive: item === dragged })}
            </Draggable>
          ))}
        </View>
      </ScrollView>
    );
  }

  /** Puts a tile at another place of the row, or at its end when there is no such place. */
  _move(item: Item, place: number) {
    this.setState(({ order }) => {
      if (order.indexOf(item) === place) return null;
      const others = order.filter((other) => other !== item);
      const before = Math.max(0, place);
      return { order: [...others.slice(0, before), item, ...others.slice(before)] };
    });
  }

  _drop = () => {
    this.setState({ dragged: undefined });
    this.props.onOrderUpdate(this.state.order);
  };
}
