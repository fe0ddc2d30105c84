import { ActionTracker } from 'app/analytics/ActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';
import { PlayerController } from 'app/components/content/PlayerController';
import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useBackKey } from 'app/hooks/useBackKey';
import { CALL, useInFront } from 'app/navigation/inFront';
import type { Playback } from 'app/screens/player/playback/Playback';
import { ContentTypes } from 'app/services/content/ContentTypes';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { PlayerActionCreators } from 'app/store/player/PlayerActionCreators';
import { useState } from 'react';
import { StatusBar } from 'react-native';
import { AudioLayout } from './AudioLayout';
import { Controls } from './Controls';
import { SpeedPicker } from './SpeedPicker';
import { VideoLayout } from './VideoLayout';

interface IFullPlayerProps {
  playback: Playback;
  /** False while it shrinks into the mini player. */
  isOpen: boolean;
  onMinimize: () => void;
}

export function FullPlayer({ playback, isOpen, onMinimize }: IFullPlayerProps) {
  const dispatch = useAppDispatch();
  const speedRate = useAppSelector((state) => state.player.playerState.speedRate);
  const [isPicking, setIsPicking] = useState(false);
  const isCovered = useInFront() === CALL;
  const { content } = playback;
  const isVideo = content.type === ContentTypes.VIDEO;

  const options = getRemoteConfigValue(RemoteConfigKeys.SpeedRateOptions);
  const shownSpeed = options.find(({ value }) => value === speedRate) ?? options.find((option) => option.default);
  const speedLabel = content.noSpeedControl ? undefined : (shownSpeed?.label ?? `${speedRate}x`);

  useBackKey(() => {
    if (isVideo) PlayerController.stop();
    else onMinimize();
    return true;
  }, isOpen);

  function setSpeedRate(contentspeed: number) {
    dispatch(PlayerActionCreators.setSpeedRate(contentspeed));
    ActionTracker.track({
      scope: SCOPE_TYPE.Content,
      subscope: SUBSCOPE_TYPE.Player,
      item: isVideo ? ITEM_TYPE.Video : ITEM_TYPE.Audio,
      interaction: INTERACTION_TYPE.ChangeSpeed,
      payload: { contentId: content.id, contentspeed },
    });
  }

  const controls = (
    <Controls
      playback={playback}
      lightBackground={!isVideo}
      speedLabel={speedLabel}
      onPressSpeed={() => setIsPicking(true)}
    />
  );

  return (
    <>
      <StatusBar barStyle="light-content" />
      {isVideo ? (
        <VideoLayout playback={playback} onMinimize={onMinimize} onClose={PlayerController.stop}>
          {controls}
        </VideoLayout>
      ) : (
        <AudioLayout content={content} onMinimize={onMinimize}>
          {controls}
        </AudioLayout>
      )}
      <SpeedPicker
        visible={isPicking && !content.noSpeedControl && !isCovered}
        options={options}
        currentSpeed={speedRate}
        onSpeedChange={setSpeedRate}
        onDismiss={() => setIsPicking(false)}
      />
    </>
  );
}
