const MESSAGES = {
  'firebase-unlink-fail': 'Firebase was unable to unlink phone from account',
  'profile-unlink-fail': 'Profile was unable to remove phone from user',
};

/** A phone number could not be removed from an account. Only support staff read the message. */
export class PhoneLinkError extends Error {
  constructor(readonly type: keyof typeof MESSAGES) {
    super(MESSAGES[type]);
  }
}
