import type { Identifier } from 'app/services/Identifier';

export type ContextVariables = Record<string, unknown>;

export const textInputTypes = { TEXT: 'text', DATE: 'date', EMAIL: 'email', PASSWORD: 'password' } as const;

/** Goes back to the server whole, with any members that the app does not read. */
export interface ContextFlowOption {
  text: string;
  targetNodeId?: Identifier;
  compact?: boolean;
  link?: string;
  /** Values of `ClientActions`. */
  actions?: string[];
  type?: string;
}

export interface ContentBlock {
  id?: Identifier;
  modelId?: Identifier;
  modelName?: string;
  type?: string;
  title?: string;
  landscapeCover?: string;
  deepLink?: string;
}

/** Carries one of these. Texts are templates over the message's `contextVariables`. */
export interface ContextFlowBlock {
  content?: ContentBlock;
  text?: string;
  image?: { src: string };
  link?: { url: string; title: string };
  option?: ContextFlowOption;
  break?: unknown;
}

export interface ReplyRules {
  options?: ContextFlowOption[];
  orientation?: string;
  text?: { type: string };
}

/** The chosen option, or the rule's `text` record with the typed answer. */
export type ContextFlowReply = Omit<ContextFlowOption, 'text'> & { text: string | Date };

export interface PendingAnswer {
  inputReceived: Pick<ContextFlowReply, 'text' | 'type'>;
}

/** One node of the conversation with the bot: what it says, or what the user answered. */
export interface ContextFlowMessage extends Partial<PendingAnswer> {
  /** 5 and "5" are two messages. */
  id: Identifier;
  nodeId: Identifier;
  createdAt: string;
  content?: ContextFlowBlock[] | null;
  /** Absent when the bot goes on by itself. */
  userInput?: ReplyRules | null;
  contextVariables?: ContextVariables | null;
}
