import { charactersFrom } from './charactersFrom';
import { IconName } from './IconName';

const classicNames = `
  volume-off message microphone-off microphone video-off video volume-high brain list play-rounded lock-outline
  audio-outline audio bookmark play test ios-forward-10 ios-rewind-10 ios-pause ios-play android-rewind-10
  android-forward-10 android-pause android-play speech-bubble velmori_v velmori_logo search-ios search
  send-android send-ios logout plus fullscreen info star giftbox calendar subscription miscellaneous briefcase
  check youtube location circle profile-fill MicAndroid MicIOS VideoAndroid VideoIOS locker journeyClock
  phone-hangup ticket clock arrow-left star-solid video-switch search-bold x profile search-old concierge home
  share lock-solid eye-shut eye-open youtube-play angle-bottom angle-top angle-left angle-right caret-down
  arrow-right close
`
  .trim()
  .split(/\s+/);

// Declared in alphabetical order, which is also their order in the font.
const lumoNames: string[] = Object.values(IconName).filter((name) => name.startsWith('lumo-'));
const secondRun = lumoNames.indexOf(IconName.LumoAlert2);
const thirdRun = lumoNames.indexOf(IconName.LumoShareScreen);

/** Each glyph's character in the font "icomoon", which has three runs of code points with holes between them. */
export const iconCharacters = {
  ...charactersFrom(0xe900, [...classicNames, ...lumoNames.slice(0, secondRun)]),
  ...charactersFrom(0xe954, lumoNames.slice(secondRun, thirdRun)),
  ...charactersFrom(0xe9a8, lumoNames.slice(thirdRun)),
};
