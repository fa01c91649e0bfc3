import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { DragAndDrop } from './DragAndDrop';
import { DragItemView } from './DragItemView';

const tiles = [
  '#F94144',
  '#F3722C',
  '#F8961E',
  '#F9844A',
  '#F9C74F',
  '#90BE6D',
  'pink',
  '#43AA8B',
  '#4D908E',
  '#577590',
  '#277DA1',
].map((id) => ({ id }));

/** Tries out the reordering of tiles. */
export const TestDragView = () => (
  <GestureHandlerRootView style={styles.row}>
    <DragAndDrop
      items={tiles}
      itemsInRowCount={4}
      gap={20}
      renderItem={({ id }, state) => <DragItemView color={id} {...state} />}
      onOrderUpdate={() => {}}
    />
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({
  row: { flexGrow: 0 }, // as high as its tiles: by itself it would shrink
});
