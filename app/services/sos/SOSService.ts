/** The injection token of the client of the urgent-care back end. Its operations come with urgent care. */
export abstract class SOSService {}
