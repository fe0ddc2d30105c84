// In place of `Animated.FlatList` and `Animated.SectionList`, which put the list code before the first screen.
export default function AnimatedList(): never {
  throw new Error('Use Animated.createAnimatedComponent(FlatList): the ready-made animated lists are not bundled.');
}
