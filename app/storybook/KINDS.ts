import type { ComponentType, PropsWithChildren } from 'react';
import { CenterView, GridView } from './frame/decorators';
import { ActionAlertStory } from './stories/ActionAlertStory';
import { AlertSheetStory } from './stories/AlertSheetStory';
import { AnimatedNavBarStory } from './stories/AnimatedNavBarStory';
import { ButtonsStory } from './stories/ButtonsStory';
import { CalendarStory } from './stories/CalendarStory';
import { ChipsAndStarsStory } from './stories/ChipsAndStarsStory';
import { ChoicesStory } from './stories/ChoicesStory';
import { AccordionCollapseStory, CollapseStory } from './stories/CollapseStory';
import { ColorsStory } from './stories/ColorsStory';
import { ContentStatesStory } from './stories/ContentStatesStory';
import { CorvelIconsStory } from './stories/CorvelIconsStory';
import { CorvelStory } from './stories/CorvelStory';
import { CalendarDisabledPastStory, CalendarMultiStory, CalendarSingleStory } from './stories/calendarStories';
import { LineChartStories, WeekEmoticonsLineChartStories } from './stories/charts/lineChartStories';
import { EmotionalChartStories, ReasonsChartStories, TopEmotionsChartStories } from './stories/charts/moodChartStories';
import { ButtonStory, CorvelSelectStory, IconButtonStory, InputTextStory } from './stories/design-system/formStories';
import { HeadingStory, SpinnerStory, TextStory } from './stories/design-system/textStories';
import {
  BaseCardStory,
  ColStory,
  ContentCardStory,
  HighlightStory,
  MarqueeStory,
  PolaroidStory,
  ProgressBarStory,
  ProgressCircleStory,
  UserIconStory,
} from './stories/displayStories';
import { EditableListStory } from './stories/EditableListStory';
import { IconsStory } from './stories/IconsStory';
import {
  CountryInputStory,
  CountryPickerStory,
  DatePickerStory,
  FormStory,
  OneTimeCodeInputStory,
  RadioStory,
  SelectStory,
  VelmoriPhoneInputStory,
  VelmoriSearchInputStory,
} from './stories/inputStories';
import { WidgetStory } from './stories/journeys/WidgetStory';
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
import { SubscriptionCardStories } from './stories/SubscriptionCardStories';
import { InteractiveSheetStory, StaticSheetStory } from './stories/sheetStories';
import { TabsStory } from './stories/TabsStory';
import { TextInputStory } from './stories/TextInputStory';
import { ToastStory } from './stories/ToastStory';
import { ToggleStory } from './stories/ToggleStory';
import { TypeformStory } from './stories/TypeformStory';
import { TypographyStory } from './stories/TypographyStory';
import { VelmoriAvatarStory } from './stories/VelmoriAvatarStory';
import { WebMediaStory } from './stories/WebMediaStory';

export interface IKind {
  name: string;
  /** For stories that bring no page of their own. */
  Decorator?: ComponentType<PropsWithChildren>;
  stories: Record<string, ComponentType>;
}

/** The catalogue's index, in the order of its list: first the design-system package, then the kit and the app. */
export const KINDS: IKind[] = [
  { name: 'Typography', stories: { Heading: HeadingStory, Text: TextStory, Kit: TypographyStory } },
  {
    name: 'Media and Icons',
    stories: { Icons: CorvelIconsStory, Pictures: PicturesStory, 'Video player and remote drawing': WebMediaStory },
  },
  {
    name: 'Feedback',
    stories: { Spinner: SpinnerStory, Toast: ToastStory, Popover: PopoverStory, 'Content states': ContentStatesStory },
  },
  {
    name: 'Forms',
    stories: {
      Button: ButtonStory,
      'Icon Buttons': IconButtonStory,
      InputText: InputTextStory,
      Select: CorvelSelectStory,
      'Corvel components': CorvelStory,
    },
  },
  { name: 'Journeys', stories: { Widgets: WidgetStory } },
  {
    name: 'DS',
    stories: {
      Tag: LinkAndTagStory,
      Overview: KitOverviewStory,
      Colours: ColorsStory,
      Buttons: ButtonsStory,
      'Chips and stars': ChipsAndStarsStory,
      'Navigation bar': NavBarStory,
      'Animated navigation bars': AnimatedNavBarStory,
      'Tabs under a header': TabsStory,
      'Step flow': StepFlowStory,
      'Slider and read more': SliderAndReadMoreStory,
      'Older components': LegacyStory,
      'Recorded calls': RecordedCallsStory,
    },
  },
  {
    name: 'ListTable',
    stories: {
      Container: ListTableContainerStory,
      'Card Cell': ListTableCardCellStory,
      'Editable list': EditableListStory,
    },
  },
  { name: 'Toggle', stories: { Toggle: ToggleStory } },
  {
    name: 'Charts',
    stories: {
      'Line chart': LineChartStories,
      'Week Emoticons Line chart': WeekEmoticonsLineChartStories,
      'Emotional Chart': EmotionalChartStories,
      'Top Emotions Chart': TopEmotionsChartStories,
      'Reasons Chart': ReasonsChartStories,
      'Line chart variants': LineChartStory,
    },
  },
  {
    name: 'BottomSheet',
    stories: { BottomSheet: InteractiveSheetStory, 'BottomSheet - Static': StaticSheetStory, Sheet: SheetStory },
  },
  { name: 'LumoIcons', stories: { Icons: IconsStory } },
  { name: 'Typeform', Decorator: CenterView, stories: { Typeform: TypeformStory } },
  { name: 'DatePicker', stories: { DatePicker: DatePickerStory } },
  {
    name: 'Calendar',
    stories: {
      'Calendar Single Select': CalendarSingleStory,
      'Calendar Multi Select': CalendarMultiStory,
      'Calendar Disabled Past': CalendarDisabledPastStory,
      'Calendar variants': CalendarStory,
    },
  },
  { name: 'Polaroid', stories: { Polaroid: PolaroidStory } },
  { name: 'Highlight', stories: { Highlight: HighlightStory } },
  { name: 'Marquee', stories: { Action: MarqueeStory } },
  { name: 'Modal', stories: { Action: ActionAlertStory, 'Alert sheet': AlertSheetStory } },
  { name: 'Radio', stories: { Radio: RadioStory, 'Radio and checkbox': ChoicesStory } },
  {
    name: 'Select',
    stories: { Select: SelectStory, 'Select Country Input': CountryInputStory, 'Select, date and time': PickersStory },
  },
  {
    name: 'Input',
    stories: {
      'Text Input': TextInputStory,
      'Phone Input': VelmoriPhoneInputStory,
      'Search Input': VelmoriSearchInputStory,
      'OneTimeCode Input ': OneTimeCodeInputStory,
      'Country Picker': CountryPickerStory,
      Form: FormStory,
      'One-time code': OneTimeCodeStory,
      'Phone and country': PhoneAndCountryStory,
    },
  },
  { name: 'Collapse', stories: { 'Collapse Single': CollapseStory, 'Accordion Collapse': AccordionCollapseStory } },
  { name: 'Grid', Decorator: GridView, stories: { Col: ColStory } },
  { name: 'Image', Decorator: CenterView, stories: { Avatar: VelmoriAvatarStory } },
  { name: 'Catalog', Decorator: CenterView, stories: { ContentCard: ContentCardStory } },
  { name: 'Icons', Decorator: CenterView, stories: { UserIcon: UserIconStory } },
  { name: 'Progress', Decorator: CenterView, stories: { Circle: ProgressCircleStory, Bar: ProgressBarStory } },
  { name: 'Placeholder', stories: { Placeholder: PlaceholdersStory } },
  {
    name: 'Card',
    stories: { BaseCard: BaseCardStory, SubscriptionCard: SubscriptionCardStories, 'Markdown and card': MarkdownStory },
  },
];
