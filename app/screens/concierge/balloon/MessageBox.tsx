import { applyTemplate } from 'app/components/bot/applyTemplate';
import { ImageMessage } from 'app/components/bot/ImageMessage';
import { TextMessage } from 'app/components/bot/TextMessage';
import { ContentFrameButton, TransparentButtonStyle } from 'app/components/content/recommendations/ContentFrameButton';
import { DeepLinkService } from 'app/navigation/deep-links/DeepLinkService';
import type { Answer } from 'app/screens/concierge/conversation/actOnReply';
import type { ContextFlowBlock, ContextFlowMessage } from 'app/services/context-flow/ContextFlowMessage';
import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { answerText } from './balloonRules';
import { PlayerMessage } from './PlayerMessage';

interface IMessageBoxProps {
  message: ContextFlowMessage;
  block: ContextFlowBlock;
  onReplySubmit: (answer: Answer) => void;
}

const LINK_LOOK = {
  container: {
    ...TransparentButtonStyle.container,
    minHeight: MIN_TOUCH_SIZE,
    borderRadius: 0,
    borderTopWidth: 1,
    borderColor: defaultTheme().old.lightGrey,
  },
  label: { ...TransparentButtonStyle.label, weight: '600' },
} as const;

/** One block of a balloon. A kind that the app does not know draws nothing. */
export function MessageBox({ message, block, onReplySubmit }: IMessageBoxProps) {
  const { nodeId, contextVariables: variables } = message;
  const { content, text, image, link, option } = block;

  if (content) return <PlayerMessage card={content} variables={variables} />;
  if (text) return <TextMessage text={text} variables={variables} />;
  if (image) return <ImageMessage source={image.src} />;
  if (link) {
    const open = () => DeepLinkService.openDeepLink(applyTemplate(link.url, variables));
    return <ContentFrameButton title={applyTemplate(link.title, variables)} styles={LINK_LOOK} onPress={open} />;
  }
  if (!option) return null;
  const choose = () => onReplySubmit({ nodeId, reply: option });
  return (
    <ContentFrameButton
      title={answerText({ text: applyTemplate(option.text, variables) })}
      styles={LINK_LOOK}
      onPress={choose}
    />
  );
}
