interface ViewableItem<Item> {
  item: Item;
  index?: number | null;
}

const viewableWidgets = {
  viewabilityConfig: { itemVisiblePercentThreshold: 50 },

  onWidgetsChanged<Item>(viewableItems: ViewableItem<Item>[], onViewable: (item: Item, index: number) => void): void {
    for (const { item, index } of viewableItems) if (typeof index === 'number') onViewable(item, index);
  },
};

/** For a list that reports its cards while at least half of each is in sight. Both members keep their identity. */
export const useViewableWidgets = () => viewableWidgets;
