import type { ComponentType } from 'react';
import { AlertSheetStory } from './stories/AlertSheetStory';
import { AnimatedNavBarStory } from './stories/AnimatedNavBarStory';
import { BottomSheetStory } from './stories/BottomSheetStory';
import { ButtonsStory } from './stories/ButtonsStory';
import { CalendarStory } from './stories/CalendarStory';
import { ChipsAndStarsStory } from './stories/ChipsAndStarsStory';
import { ChoicesStory } from './stories/ChoicesStory';
import { CollapseStory } from './stories/CollapseStory';
import { ColorsStory } from './stories/ColorsStory';
import { ContentStatesStory } from './stories/ContentStatesStory';
import { CorvelIconsStory } from './stories/CorvelIconsStory';
import { CorvelStory } from './stories/CorvelStory';
import { EditableListStory } from './stories/EditableListStory';
import { IconsStory } from './stories/IconsStory';
import { KitOverviewStory } from './stories/KitOverviewStory';
import { LegacyStory } from './stories/LegacyStory';
import { LineChartStory } from './stories/LineChartStory';
import { LinkAndTagStory } from './stories/LinkAndTagStory';
import { ListTableCardCellStory } from './stories/ListTableCardCellStory';
import { ListTableContainerStory } from './stories/ListTableContainerStory';
import { MarkdownStory } from './stories/MarkdownStory';
import { NavBarStory } from './stories/NavBarStory';
import { OneTimeCodeStory } from './stories/OneTimeCodeStory';
import { PhoneAndCountryStory } from './stories/PhoneAndCountryStory';
import { PickersStory } from './stories/PickersStory';
import { PicturesStory } from './stories/PicturesStory';
import { PlaceholdersStory } from './stories/PlaceholdersStory';
import { PopoverStory } from './stories/PopoverStory';
import { RecordedCallsStory } from './stories/RecordedCallsStory';
import { SheetStory } from './stories/SheetStory';
import { SliderAndReadMoreStory } from './stories/SliderAndReadMoreStory';
import { StepFlowStory } from './stories/StepFlowStory';
import { TabsStory } from './stories/TabsStory';
import { TextInputStory } from './stories/TextInputStory';
import { ToastStory } from './stories/ToastStory';
import { ToggleStory } from './stories/ToggleStory';
import { TypographyStory } from './stories/TypographyStory';
import { WebMediaStory } from './stories/WebMediaStory';

/** The pages of the catalogue by title, in the order of its list. */
export const stories: Record<string, ComponentType> = {
  Overview: KitOverviewStory,
  Colours: ColorsStory,
  Typography: TypographyStory,
  Icons: IconsStory,
  Pictures: PicturesStory,
  'Link and tag': LinkAndTagStory,
  Sheet: SheetStory,
  'Bottom sheet': BottomSheetStory,
  Calendar: CalendarStory,
  'Line chart': LineChartStory,
  Buttons: ButtonsStory,
  'Text inputs': TextInputStory,
  'One-time code': OneTimeCodeStory,
  'Phone and country': PhoneAndCountryStory,
  'Select, date and time': PickersStory,
  'Radio and checkbox': ChoicesStory,
  'Alert sheet': AlertSheetStory,
  'Navigation bar': NavBarStory,
  'Animated navigation bars': AnimatedNavBarStory,
  'Content states': ContentStatesStory,
  Placeholders: PlaceholdersStory,
  'Markdown and card': MarkdownStory,
  'Older components': LegacyStory,
  'List table': ListTableContainerStory,
  'Card cell': ListTableCardCellStory,
  'Editable list': EditableListStory,
  Toggle: ToggleStory,
  Collapse: CollapseStory,
  'Slider and read more': SliderAndReadMoreStory,
  'Step flow': StepFlowStory,
  'Tabs under a header': TabsStory,
  'Chips and stars': ChipsAndStarsStory,
  'Corvel components': CorvelStory,
  'Corvel icons': CorvelIconsStory,
  Toast: ToastStory,
  Popover: PopoverStory,
  'Video player and remote drawing': WebMediaStory,
  'Recorded calls': RecordedCallsStory,
};
