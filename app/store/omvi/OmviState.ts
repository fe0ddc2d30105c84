import type { OmviResult } from 'app/services/omvi/OmviResult';

/** The result that the result screens are showing. */
export interface OmviState {
  /** The questionnaire response that it belongs to. */
  responseId?: string | null;
  data?: OmviResult | null;
  blockedResultAction?: 'CREATE_OR_CONTINUE_JOURNEY_MODAL' | 'CREATE_JOURNEY' | null;
}
