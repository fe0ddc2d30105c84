/** The injection token of the client of the broker that sends the urgent-care queue's events. Its operations come with urgent care. */
export abstract class StompService {}
