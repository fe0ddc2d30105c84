import { exposeControl, record } from './recorder';

export type TypedValue =
  | { kind: 'text'; value: string }
  | { kind: 'integer' | 'decimal'; value: number }
  | { kind: 'boolean'; value: boolean }
  | { kind: 'date'; value: Date }
  | { kind: 'list'; value: unknown[] };

export interface EngagementEvent {
  name: string;
  parameters: Record<string, TypedValue>;
}

export interface ProductFields {
  id: string;
  name: string;
  taxonomy: string[];
  imageURL: string;
  price: number;
  currency: string;
}

export interface EngagementProduct extends ProductFields {
  attributes: Record<string, TypedValue>;
  salePrice?: number;
  quantity?: number;
}

/** Male, female, other. */
export type EngagementGender = 0 | 1 | 2;

interface EngagementUser {
  setAttributes(user: { gender: EngagementGender | null; name?: string; email?: string; phoneNumber?: string }): void;
  logIn(identifiers: { userId: string; email?: string; phoneNumber?: string }): void;
  logOut(): void;
}

type EngagementListener = (type: number, data: Record<string, unknown>) => void;

/** The customer-engagement service. Nothing waits for its answers. */
interface Engagement {
  start(partnerName: string, groupName: string, listener: EngagementListener): void;
  sendEvent(event: EngagementEvent): void;
  /** Nothing when the service refuses these fields. */
  createProduct(fields: ProductFields): EngagementProduct | undefined;
  confirmSignUp(): void;
  visitHomePage(): void;
  visitListingPage(taxonomy: string[]): void;
  visitProductPage(product: EngagementProduct): void;
  visitCartPage(products: EngagementProduct[]): void;
  addToCart(product: EngagementProduct): void;
  clearCart(): void;
  purchase(saleId: string, product: EngagementProduct): void;
  currentUser(): EngagementUser | undefined;
  registerForPushes(options: { quietPermission: boolean }): void;
  showPushesInForeground(): void;
}

const DOOR = 'engagement';

const recording =
  (call: string) =>
  (...args: unknown[]) =>
    record(DOOR, call, ...args);

let listener: EngagementListener | undefined;

/** The local version: it sends nothing and records what it was told. */
export const engagement: Engagement = {
  start(partnerName, groupName, onEvent) {
    listener = onEvent;
    record(DOOR, 'start', partnerName, groupName);
  },
  sendEvent: ({ name, parameters }) => record(DOOR, 'sendEvent', name, parameters),
  createProduct: (fields) => (fields.id && fields.name ? { ...fields, attributes: {} } : undefined),
  confirmSignUp: recording('confirmSignUp'),
  visitHomePage: recording('visitHomePage'),
  visitListingPage: recording('visitListingPage'),
  visitProductPage: recording('visitProductPage'),
  visitCartPage: recording('visitCartPage'),
  addToCart: recording('addToCart'),
  clearCart: recording('clearCart'),
  purchase: recording('purchase'),
  currentUser: () => ({
    setAttributes: recording('setUserAttributes'),
    logIn: recording('logIn'),
    logOut: recording('logOut'),
  }),
  registerForPushes: recording('registerForPushes'),
  showPushesInForeground: recording('showPushesInForeground'),
};

export const engagementControl = {
  /** Plays an event of the service: `emit(0, { deeplink })` is a tap on one of its pushes. */
  emit: (type: number, data: Record<string, unknown>) => listener?.(type, data),
};
exposeControl(DOOR, engagementControl);
