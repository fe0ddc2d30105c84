const DEFAULTS = {
  audioMute: true,
  videoMute: true,
  carMode: true,
  conferenceTimer: true,
  filmStrip: true,
  speakerStats: true,
  meetingName: true,
  meetingPassword: true,
  notifications: true,
  overflowMenu: true,
  preJoinPage: true,
  raiseHand: true,
  serverUrlChange: true,
  toolbox: true,
  reactions: true,
  securityOptions: true,
  pip: true,
  chat: true,
  videoShare: false,
  settings: false,
  tileView: false,
  kickOut: false,
  closeCaptions: false,
  calendar: false,
  callIntegration: false,
  recording: false,
  liveStreaming: false,
  invite: false,
  addPeople: false,
  toolboxAlwaysVisible: false,
  welcomePage: false,
  fullScreen: false,
  audioFocus: false,
  audioOnly: false,
  help: false,
  screenSharing: false,
  lobbyMode: false,
  pipWhileScreenSharing: false,
  preJoinPageHideName: false,
  replaceParticipant: false,
};

export type Capability = keyof typeof DEFAULTS;
export type Capabilities = Record<Capability, boolean>;

type Builder = Record<Capability, (isOn?: boolean) => Builder> & { build(): Capabilities };

/** What a call offers, with a setter for each switch: `CapabilitiesBuilder().chat(false).recording().build()`. */
export function CapabilitiesBuilder(capabilities: Capabilities = DEFAULTS): Builder {
  const setters = Object.keys(capabilities).map((name) => [
    name,
    (isOn = true) => CapabilitiesBuilder({ ...capabilities, [name]: isOn }),
  ]);
  return { ...Object.fromEntries(setters), build: () => ({ ...capabilities }) };
}
