export type FilterTab = {
  id: number;
  name: string;
  /** It has two directions, and arrows that show which one is chosen. */
  showSort?: boolean;
  /** It has two directions, though nothing shows which one is chosen. */
  turns?: boolean;
  /** It opens a chooser. */
  showIcon?: boolean;
};

const arrows = {
  grey: {
    none: require('@/res/home/Mission/filter_default_gray.png'),
    up: require('@/res/home/Mission/filter_up_gray.png'),
    down: require('@/res/home/Mission/filter_down_gray.png'),
  },
  red: {
    none: require('@/res/home/Mission/task_filter_default.png'),
    up: require('@/res/home/Mission/task_filter_asc.png'),
    down: require('@/res/home/Mission/task_filter_desc.png'),
  },
  dark: {
    none: require('@/res/home/sort_gray_default.png'),
    up: require('@/res/home/sort_gray_asec.png'),
    down: require('@/res/home/sort_gray_desc.png'),
  },
};

const choosers = {
  none: require('@/res/home/selection/down_gray.png'),
  selected: require('@/res/home/selection/down.png'),
};

/** The small picture behind a tab's name, if it has one. */
export function filterMark(tab: FilterTab, selected: boolean, ascending: boolean, look: keyof typeof arrows) {
  if (tab.showIcon) return selected || look === 'dark' ? choosers.selected : choosers.none;
  if (!tab.showSort) return;
  if (!selected) return arrows[look].none;
  return ascending ? arrows[look].up : arrows[look].down;
}
