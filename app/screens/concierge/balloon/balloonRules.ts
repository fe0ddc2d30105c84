import { applyTemplate } from 'app/components/bot/applyTemplate';
import { I18n } from 'app/config/translations/I18n';
import type { ShareContent } from 'app/platform/share';
import {
  type ContextFlowBlock,
  type ContextFlowMessage,
  type ContextVariables,
  type PendingAnswer,
  textInputTypes,
} from 'app/services/context-flow/ContextFlowMessage';
import { formatDate } from 'app/utils/dates';

/** The balloons of one message: a break ends one, and a content card stands alone. */
export function groupBlocks(blocks: ContextFlowBlock[]): ContextFlowBlock[][] {
  const groups: ContextFlowBlock[][] = [[]];
  for (const block of blocks.filter(Boolean)) {
    if (block.break) groups.push([]);
    else if (block.content) groups.push([block], []);
    else groups.at(-1)?.push(block);
  }
  return groups.filter((group) => group.length > 0);
}

/** An option for which the server sends no text gets a general label, so that the person can choose it and go on. */
export function answerText({ text, type }: PendingAnswer['inputReceived']): string {
  if (type === textInputTypes.PASSWORD) return '*'.repeat(String(text ?? '').length);
  if ((text ?? '') === '') return I18n.t('PELLIX_BOT.REPLY.WITHOUT_WORDS');
  return type === textInputTypes.DATE ? formatDate(text, 'DD/MM/YYYY') : String(text);
}

/** The texts of what the bot says in one message, without its pictures, links and cards. */
export function wordsOf({ content, contextVariables }: ContextFlowMessage): string[] {
  const blocks = Array.isArray(content) ? content : [];
  return blocks.flatMap((block) => (block?.text ? applyTemplate(block.text, contextVariables) : []));
}

/** The last text and the last picture or link of a balloon, as the person reads them. */
export function getShareContentFromDisplayMessage(
  blocks: ContextFlowBlock[],
  variables?: ContextVariables | null,
): ShareContent {
  const content = { title: I18n.t('PELLIX_BOT.SHARE_TITLE'), message: '', url: '' };
  for (const { text, image, link } of blocks) {
    if (text) content.message = applyTemplate(text, variables);
    else if (image) content.url = image.src;
    else if (link) content.url = applyTemplate(link.url, variables);
  }
  return content;
}
