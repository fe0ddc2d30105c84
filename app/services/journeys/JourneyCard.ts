import type { LibraryContent } from 'app/services/content/LibraryContent';
import type { Identifier } from 'app/services/Identifier';

// The server describes these cards, and may send values that this version does not know: they match no case.

export const JourneyTopics = { OMVI: 'omvi', CoordinatedCare: 'coordinated_care' } as const;

export const JourneyCardWidgetTypesName = {
  Appointment: 'APPOINTMENT',
  Action: 'ACTION',
  History: 'HISTORY',
  Content: 'CONTENT',
  Header: 'HEADER',
  Prescription: 'PRESCRIPTION',
} as const;

export const JourneyKnownActions = {
  StartScreening: 'start_screening',
  StartJourney: 'start_journey',
  BookSession: 'book_session',
  EnterSession: 'enter_session',
  WaitingJourney: 'waiting_journey',
  TabRedirect: 'tab_redirect',
  AnswerEvaluation: 'answer_evaluation',
  OpenWebview: 'open_webview',
} as const;

/** What a press on a card asks for. */
export interface JourneyRedirectData {
  /** When present, a press opens this link and ignores `action`. */
  deeplink?: string;
  /** One of `JourneyKnownActions`. */
  action?: string;
  redirectUrl?: string;
  tab?: string;
}

export interface JourneyTag {
  text?: string;
  bgColor?: string;
  color?: string;
}

export interface JourneyAppointmentData {
  id: Identifier;
  professionalId?: Identifier;
  professionalName?: string;
  professionalPicture?: string;
  startsAt?: string | Date;
  completed?: boolean;
  isHighlighted?: boolean;
}

export interface JourneyHistoryData {
  /** Worded by the server. */
  startsAt?: string;
  tag?: JourneyTag;
  isHighlighted?: boolean;
}

export interface JourneyPrescriptionData {
  tag?: JourneyTag;
  professionalName?: string;
  professionalLicense?: string;
  /** Worded by the server. */
  prescribedAt?: string;
}

export interface JourneyContentData extends LibraryContent {
  isBlocked?: boolean;
  finished?: boolean;
  /** The journey's request for a rating of this content. */
  survey?: { itemId?: Identifier; journeyId?: Identifier; formToken?: string; answered?: boolean } | null;
}

export interface JourneyCardWidget<Data = object> {
  /** One of `JourneyCardWidgetTypesName`. */
  type: string;
  title?: string;
  subtitle?: string;
  data?: Data | null;
  /** The styles are applied as they come. */
  meta?: {
    borderLeftColor?: string;
    leftStyle?: object;
    titleStyle?: object;
    subtitleStyle?: object;
    containerStyle?: object;
  } | null;
  buttonText?: string;
  redirectData?: JourneyRedirectData | null;
}

export interface JourneyCardBody {
  /** "widget" or "text". */
  type: string;
  widget?: JourneyCardWidget | null;
  text?: string;
  buttonText?: string;
  redirectData?: JourneyRedirectData | null;
}

/** A card of the list of journeys. One inside a tab has the same shape, and only its body is read. */
export interface JourneysListCard {
  /** Absent while a coordinated-care journey is not built yet. */
  journeyId?: Identifier | null;
  title?: string;
  /** One of `JourneyTopics`. */
  topic?: string | null;
  imageUrl?: string | null;
  startDate?: string | null;
  /** Takes the place of the progress ring. */
  tag?: JourneyTag | null;
  /** 0 to 100. */
  progress?: number | null;
  body?: JourneyCardBody | null;
}
