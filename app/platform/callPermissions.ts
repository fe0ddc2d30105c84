/** Asks for camera and microphone where that must happen before a call. Whatever is answered, the call may go on. */
export type AskForCallPermissions = () => Promise<void>;

/** iOS and the browser ask by themselves when the call's page first uses them. */
export const askForCallPermissions: AskForCallPermissions = async () => {};
