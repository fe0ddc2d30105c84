import { BALLOON_RADIUS, balloonStyles } from 'app/components/bot/balloonStyles';
import { openShareSheet } from 'app/components/share/openShareSheet';
import { LoggerService } from 'app/config/logging/LoggerService';
import { useTranslation } from 'app/config/translations/useTranslation';
import type { Answer } from 'app/screens/concierge/conversation/actOnReply';
import { PellixAT } from 'app/screens/concierge/PellixAT';
import type { ContextFlowBlock, ContextFlowMessage } from 'app/services/context-flow/ContextFlowMessage';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getShareContentFromDisplayMessage, groupBlocks } from './balloonRules';
import { MessageBox } from './MessageBox';

interface IBotBalloonsProps {
  message: ContextFlowMessage;
  onReplySubmit: (answer: Answer) => void;
}

/** What the bot says in one message. A press on a balloon's words offers to share it. */
export function BotBalloons({ message, onReplySubmit }: IBotBalloonsProps) {
  const t = useTranslation('PELLIX_BOT');
  const [shareIconShowing, setShareIconShowing] = useState<string>();
  const content = message.content ?? [];
  const isBroken = !Array.isArray(content);
  const payload = { messageId: String(message.id) };

  useEffect(() => {
    if (isBroken) LoggerService.error(new Error('Display message is not an array!'));
  }, [isBroken]);

  function toggleShare(key: string) {
    PellixAT.message[shareIconShowing ? 'shareClose' : 'shareOpen'](payload);
    setShareIconShowing(key === shareIconShowing ? undefined : key);
  }

  function share(blocks: ContextFlowBlock[]) {
    PellixAT.message.share(payload);
    openShareSheet(getShareContentFromDisplayMessage(blocks, message.contextVariables)).catch((error) =>
      LoggerService.error(error, { scope: 'BotBalloons.share' }),
    );
  }

  function drawBlock(block: ContextFlowBlock, key: string, groupKey: string) {
    const box = <MessageBox key={key} message={message} block={block} onReplySubmit={onReplySubmit} />;
    // Cards, links and options are buttons themselves, and a screen reader can't reach a button inside another.
    if (block.content || !(block.text || block.image)) return box;
    const label = block.text ? undefined : t('PICTURE');
    return (
      <Touchable key={key} behavior="opacity" accessibilityLabel={label} onPress={() => toggleShare(groupKey)}>
        {box}
      </Touchable>
    );
  }

  return groupBlocks(isBroken ? [{ text: t('BROKEN_MESSAGE') }] : content).map((blocks, number) => {
    const key = `message-${number}-${message.id}`;
    const isSharing = key === shareIconShowing;
    return (
      <View key={key} style={[styles.row, isSharing && styles.backdrop]}>
        <View style={balloonStyles.bot}>{blocks.map((block, place) => drawBlock(block, String(place), key))}</View>
        {isSharing && (
          <Touchable accessibilityLabel={t('SHARE')} style={styles.share} onPress={() => share(blocks)}>
            <Icon name={IconName.Share} size={19} color={Color.Text.DarkGray} />
          </Touchable>
        )}
      </View>
    );
  });
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-start', alignItems: 'flex-end', marginTop: unit(1) },
  backdrop: { borderRadius: BALLOON_RADIUS, borderBottomLeftRadius: 0, backgroundColor: Color.Background[200] },
  share: { width: 50, height: unit(6), alignItems: 'center', justifyContent: 'center' },
});
