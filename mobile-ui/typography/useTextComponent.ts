import { Text, type TextComponentNames } from './Text';

type TextVariant = (typeof Text)[TextComponentNames];

export function useTextComponent(name: TextComponentNames): TextVariant;
export function useTextComponent(name: string): TextVariant | undefined;
export function useTextComponent(name: string) {
  return Object.hasOwn(Text, name) ? Text[name as TextComponentNames] : undefined;
}
