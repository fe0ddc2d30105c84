import { type ITagColors, TagColors, type TagVariant } from './TagColors';

export function chooseTagColors(variant: TagVariant | undefined, selected: boolean, touchable: boolean): ITagColors {
  const { light } = TagColors;
  if (variant === 'light') return selected ? { ...light, ...light.active[touchable ? 'button' : 'default'] } : light;
  if (selected && !touchable) return TagColors.primary;
  return (variant && TagColors[variant]) ?? TagColors.default;
}
