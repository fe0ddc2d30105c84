import type { ComponentType, PropsWithChildren } from 'react';
import { CenterView, GridView } from './frame/decorators';
import { CalendarVariantsStory } from './stories/calendar/CalendarVariantsStory';
import { CalendarDisabledPastStory, CalendarMultiStory, CalendarSingleStory } from './stories/calendar/calendarStories';
import { LineChartVariantsStory } from './stories/charts/LineChartVariantsStory';
import { LineChartStories, WeekEmoticonsLineChartStories } from './stories/charts/lineChartStories';
import { EmotionalChartStories, ReasonsChartStories, TopEmotionsChartStories } from './stories/charts/moodChartStories';
import { CollapseVariantsStory } from './stories/collapse/CollapseVariantsStory';
import { AccordionCollapseStory, CollapseStory } from './stories/collapse/collapseStories';
import { ButtonStory, IconButtonStory } from './stories/design-system/buttonStories';
import { CorvelChoicesStory } from './stories/design-system/CorvelChoicesStory';
import { SelectStory as CorvelSelectStory, InputTextStory } from './stories/design-system/fieldStories';
import { IconStory } from './stories/design-system/IconStory';
import { SpinnerStory } from './stories/design-system/SpinnerStory';
import { HeadingStory, TextStory } from './stories/design-system/textStories';
import { BaseCardStory } from './stories/display/BaseCardStory';
import { ColStory } from './stories/display/ColStory';
import { ContentCardStory } from './stories/display/ContentCardStory';
import { HighlightStory } from './stories/display/HighlightStory';
import { IconsStory } from './stories/display/IconsStory';
import { MarqueeStory } from './stories/display/MarqueeStory';
import { PlaceholderStory } from './stories/display/PlaceholderStory';
import { PolaroidStory } from './stories/display/PolaroidStory';
import { ProgressBarStory, ProgressCircleStory } from './stories/display/progressStories';
import { SkeletonsStory } from './stories/display/SkeletonsStory';
import { SubscriptionCardStories } from './stories/display/SubscriptionCardStories';
import { UserIconStory } from './stories/display/UserIconStory';
import { VelmoriAvatarStory } from './stories/display/VelmoriAvatarStory';
import { ChoicesStory } from './stories/inputs/ChoicesStory';
import { CountryInputStory, CountryPickerStory, VelmoriPhoneInputStory } from './stories/inputs/countryStories';
import { DatePickerStory } from './stories/inputs/DatePickerStory';
import { FieldVariantsStory } from './stories/inputs/FieldVariantsStory';
import { FormStory } from './stories/inputs/FormStory';
import { OneTimeCodeInputStory } from './stories/inputs/OneTimeCodeInputStory';
import { RadioStory } from './stories/inputs/RadioStory';
import { SelectStory } from './stories/inputs/SelectStory';
import { TypeformStory } from './stories/inputs/TypeformStory';
import { VelmoriSearchInputStory } from './stories/inputs/VelmoriSearchInputStory';
import { VelmoriTextInputStory } from './stories/inputs/VelmoriTextInputStory';
import { WidgetStory } from './stories/journeys/WidgetStory';
import { AnimatedNavBarStory } from './stories/kit/AnimatedNavBarStory';
import { ButtonsStory } from './stories/kit/ButtonsStory';
import { ChipsAndStarsStory } from './stories/kit/ChipsAndStarsStory';
import { ColorsStory } from './stories/kit/ColorsStory';
import { ContentStatesStory } from './stories/kit/ContentStatesStory';
import { KitOverviewStory } from './stories/kit/KitOverviewStory';
import { LegacyStory } from './stories/kit/LegacyStory';
import { LinkAndTagColorsStory } from './stories/kit/LinkAndTagColorsStory';
import { MarkdownStory } from './stories/kit/MarkdownStory';
import { NavBarStory } from './stories/kit/NavBarStory';
import { PicturesStory } from './stories/kit/PicturesStory';
import { RecordedCallsStory } from './stories/kit/RecordedCallsStory';
import { SliderAndReadMoreStory } from './stories/kit/SliderAndReadMoreStory';
import { StepFlowStory } from './stories/kit/StepFlowStory';
import { TabsStory } from './stories/kit/TabsStory';
import { TagStory } from './stories/kit/TagStory';
import { TypographyStory } from './stories/kit/TypographyStory';
import { WebMediaStory } from './stories/kit/WebMediaStory';
import { EditableListStory } from './stories/list-table/EditableListStory';
import { ListTableCardCellStory } from './stories/list-table/ListTableCardCellStory';
import { ListTableContainerStory } from './stories/list-table/ListTableContainerStory';
import { SelectionAndErrorsStory } from './stories/list-table/SelectionAndErrorsStory';
import { ToggleStory } from './stories/list-table/ToggleStory';
import { ActionAlertStory } from './stories/overlays/ActionAlertStory';
import { AlertSheetStory } from './stories/overlays/AlertSheetStory';
import { PopoverStory } from './stories/overlays/PopoverStory';
import { SheetStory } from './stories/overlays/SheetStory';
import { InteractiveSheetStory, StaticSheetStory } from './stories/overlays/sheetStories';
import { ToastStory } from './stories/overlays/ToastStory';

export interface IKind {
  name: string;
  /** Drawn around each of its stories. The design-system package's kinds have none. */
  Decorator?: ComponentType<PropsWithChildren>;
  stories: Record<string, ComponentType>;
}

const centred = (name: string, stories: IKind['stories']): IKind => ({ name, Decorator: CenterView, stories });

/** The catalogue's index, in the order of its list: first the design-system package, then the kit and the app. */
export const KINDS: IKind[] = [
  {
    name: 'Typography',
    stories: { Heading: HeadingStory, Text: TextStory, Kit: TypographyStory, Markdown: MarkdownStory },
  },
  {
    name: 'Media and Icons',
    stories: { Icons: IconStory, Pictures: PicturesStory, 'Video player and remote drawing': WebMediaStory },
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
      'Checkbox, radio and switch': CorvelChoicesStory,
    },
  },
  centred('Journeys', { Widgets: WidgetStory }),
  centred('DS', {
    Tag: TagStory,
    'Link and tag colours': LinkAndTagColorsStory,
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
  }),
  centred('ListTable', {
    Container: ListTableContainerStory,
    'Card Cell': ListTableCardCellStory,
    'Selection and errors': SelectionAndErrorsStory,
    'Editable list': EditableListStory,
  }),
  centred('Toggle', { Toggle: ToggleStory }),
  centred('Charts', {
    'Line chart': LineChartStories,
    'Week Emoticons Line chart': WeekEmoticonsLineChartStories,
    'Emotional Chart': EmotionalChartStories,
    'Top Emotions Chart': TopEmotionsChartStories,
    'Reasons Chart': ReasonsChartStories,
    'Line chart variants': LineChartVariantsStory,
  }),
  centred('BottomSheet', {
    BottomSheet: InteractiveSheetStory,
    'BottomSheet - Static': StaticSheetStory,
    Sheet: SheetStory,
  }),
  centred('LumoIcons', { Icons: IconsStory }),
  centred('Typeform', { Typeform: TypeformStory }),
  centred('DatePicker', { DatePicker: DatePickerStory }),
  centred('Calendar', {
    'Calendar Single Select': CalendarSingleStory,
    'Calendar Multi Select': CalendarMultiStory,
    'Calendar Disabled Past': CalendarDisabledPastStory,
    'Calendar variants': CalendarVariantsStory,
  }),
  centred('Polaroid', { Polaroid: PolaroidStory }),
  centred('Highlight', { Highlight: HighlightStory }),
  centred('Marquee', { Action: MarqueeStory }),
  centred('Modal', { Action: ActionAlertStory, 'Alert sheet': AlertSheetStory }),
  centred('Radio', { Radio: RadioStory, 'Choice variants': ChoicesStory }),
  centred('Select', { Select: SelectStory, 'Select Country Input': CountryInputStory }),
  centred('Input', {
    'Text Input': VelmoriTextInputStory,
    'Phone Input': VelmoriPhoneInputStory,
    'Search Input': VelmoriSearchInputStory,
    'OneTimeCode Input ': OneTimeCodeInputStory,
    'Country Picker': CountryPickerStory,
    Form: FormStory,
    'Field variants': FieldVariantsStory,
  }),
  centred('Collapse', {
    'Collapse Single': CollapseStory,
    'Accordion Collapse': AccordionCollapseStory,
    'Collapse variants': CollapseVariantsStory,
  }),
  { name: 'Grid', Decorator: GridView, stories: { Col: ColStory } },
  centred('Image', { Avatar: VelmoriAvatarStory }),
  centred('Catalog', { ContentCard: ContentCardStory }),
  centred('Icons', { UserIcon: UserIconStory }),
  centred('Progress', { Circle: ProgressCircleStory, Bar: ProgressBarStory }),
  centred('Placeholder', { Placeholder: PlaceholderStory, Skeletons: SkeletonsStory }),
  centred('Card', { BaseCard: BaseCardStory, SubscriptionCard: SubscriptionCardStories }),
];
