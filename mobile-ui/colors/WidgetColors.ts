import { CTA_COLOR } from 'mobile-ui/legacy/legacyPalette';

/** The colours of the home's widgets and of the journeys. Those that the server sends are chosen to go with them. */
export const WidgetColors = {
  Purple: CTA_COLOR,
  DeepPurple: '#291454',
  SoftPurple: '#9069DD',
  PaleLilac: '#E1D6F6',
  Lavender: '#EEE6FC',
  Bubble: '#F5F0FD',

  Ink: '#1F2937',
  Heading: '#333B43',
  Slate: '#384252',
  Subtitle: '#5A6570',
  Locked: '#848E99',
  Faint: '#9CA3AF',
  Pending: '#D1D5DB',

  Ground: '#F7F9FA',
  Fill: '#F0F2F5',
  Border: '#E5E7EB',
  Rule: '#E1E6EB',

  Green: '#22C55E',
  Yellow: '#FECF4A',

  Continuity: ['#291454', '#5B2CBA'],
  Orlin: { card: '#5127A4', text: '#EEE6FC', accent: '#FDBE08' },
  Omvi: '#3A1C76',
  FeedbackBanner: { card: '#FEE18C', text: '#594303', band: '#594303', badge: '#FFE8F3' },
  RecurringBanner: { card: '#FFA6CF', text: '#241249', band: '#FF73B4', badge: '#FFE8F3' },

  Ring: { session: '#46DA6B', content: '#DF3CCF', evaluation: '#FDBE08' },
  Tag: { recommended: '#FBE1FF', completed: '#C6E792' },
  SessionSlot: { finished: '#EBF9EC', scheduled: '#FFF6DD' },
  BoardCell: { completed: '#ECF5DF', scheduled: '#FFF9E8' },
} as const;
