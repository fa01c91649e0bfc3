export type FilterTab = {
  id: number;
  name: string;
  /** It has two directions, and arrows that show which one is chosen. */
  showSort?: boolean;
  /** It opens a chooser. */
  showIcon?: boolean;
};

const arrows = {
  none: require('@/res/home/Mission/filter_default_gray.png'),
  up: require('@/res/home/Mission/filter_up_gray.png'),
  down: require('@/res/home/Mission/filter_down_gray.png'),
};

const redArrows = {
  none: require('@/res/home/Mission/task_filter_default.png'),
  up: require('@/res/home/Mission/task_filter_asc.png'),
  down: require('@/res/home/Mission/task_filter_desc.png'),
};

/** The small picture behind a tab's name, if it has one. */
export function filterMark(tab: FilterTab, selected: boolean, ascending: boolean, red?: boolean) {
  if (tab.showIcon)
    return selected ? require('@/res/home/selection/down.png') : require('@/res/home/selection/down_gray.png');
  if (!tab.showSort) return;
  const marks = red ? redArrows : arrows;
  if (!selected) return marks.none;
  return ascending ? marks.up : marks.down;
}
