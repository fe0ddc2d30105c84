import type { ComponentType } from 'react';
import { AlertSheetStory } from './stories/AlertSheetStory';
import { AnimatedNavBarStory } from './stories/AnimatedNavBarStory';
import { ButtonsStory } from './stories/ButtonsStory';
import { ColorsStory } from './stories/ColorsStory';
import { ContentStatesStory } from './stories/ContentStatesStory';
import { CorvelIconsStory } from './stories/CorvelIconsStory';
import { CorvelStory } from './stories/CorvelStory';
import { IconsStory } from './stories/IconsStory';
import { LegacyStory } from './stories/LegacyStory';
import { LinkAndTagStory } from './stories/LinkAndTagStory';
import { MarkdownStory } from './stories/MarkdownStory';
import { NavBarStory } from './stories/NavBarStory';
import { PlaceholdersStory } from './stories/PlaceholdersStory';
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
  Buttons: ButtonsStory,
  'Alert sheet': AlertSheetStory,
  'Navigation bar': NavBarStory,
  'Animated navigation bars': AnimatedNavBarStory,
  'Content states': ContentStatesStory,
  Placeholders: PlaceholdersStory,
  'Markdown and card': MarkdownStory,
  'Older components': LegacyStory,
  'Corvel components': CorvelStory,
  'Corvel icons': CorvelIconsStory,
  Toast: ToastStory,
  Popover: PopoverStory,
  'Recorded calls': RecordedCallsStory,
};
