import type { ComponentType } from 'react';
import { ColorsStory } from './stories/ColorsStory';
import { CorvelIconsStory } from './stories/CorvelIconsStory';
import { CorvelStory } from './stories/CorvelStory';
import { IconsStory } from './stories/IconsStory';
import { LinkAndTagStory } from './stories/LinkAndTagStory';
import { PopoverStory } from './stories/PopoverStory';
import { RecordedCallsStory } from './stories/RecordedCallsStory';
import { SheetStory } from './stories/SheetStory';
import { ToastStory } from './stories/ToastStory';
import { TypographyStory } from './stories/TypographyStory';

/** The pages of the catalogue by title, in the order of its list. */
export const stories: Record<string, ComponentType> = {
  Colours: ColorsStory,
  Typography: TypographyStory,
  Icons: IconsStory,
  'Link and tag': LinkAndTagStory,
  Sheet: SheetStory,
  'Corvel components': CorvelStory,
  'Corvel icons': CorvelIconsStory,
  Toast: ToastStory,
  Popover: PopoverStory,
  'Recorded calls': RecordedCallsStory,
};
