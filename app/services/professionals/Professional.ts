import type { Identifier } from 'app/services/Identifier';
import type { FeaturedProfessional } from './FeaturedProfessional';

/** The price and the terms of a session with this professional on one of the user's plans. */
export interface UserSubscription {
  /** In minutes. */
  duration?: number;
  price?: number;
  /** The price as the server words it. */
  priceText?: string;
  /** The session is taken from the payroll. */
  acceptTerms?: boolean;
  /** The plan includes the session. */
  noShowPrice?: boolean;
}

/** Older records spell two of the fields with an underscore. */
export interface EducationRecord {
  educationType?: string;
  education_type?: string;
  educationYear?: string | number;
  education_year?: string | number;
  title?: string;
  institution?: string;
}

export interface NamedEntry {
  id?: Identifier;
  name: string;
}

export interface Professional {
  id: Identifier;
  /** The professional's name in the address of the public profile. */
  slug: string;
  displayName: string;
  imageUrl?: string;
  /** The main profession, one of `ProfessionalTypeKeys`. */
  mainType?: string;
  license?: string;
  location?: { region?: string };
  /** Can hold a session right now. */
  isOnline?: boolean;
  rating?: { value: number; total: number };
  realized_sessions?: number;
  summary?: string;
  videoUrl?: string;
  tags?: { id: string }[];
  /** When the credentials were verified. */
  validatedAt?: string;
  featuredProfessional?: FeaturedProfessional;
  /** The reasons that the professional works with. */
  complaints?: NamedEntry[];
  spokenLanguages?: NamedEntry[];

  currency?: string;
  /** The price of a full session, which lasts 50 minutes. */
  priceOneHour?: number;
  priceHalfHour?: number;
  acceptsHalfHour?: boolean;
  /** Absent when no plan of the user's covers this professional. */
  userSubscription?: UserSubscription;

  description?: string;
  specialties?: NamedEntry[];
  education?: (string | EducationRecord)[];
  /** In years. */
  experience_at?: number;
  startedProvidingCareInTheYear?: number;
  profileUrl?: string;
  marginInMinutesToReschedule?: number;
  blockNewClients?: boolean;

  /** Set by the app, from the user's bookmarks. */
  bookmarked?: boolean;
  /** Set by the app: the plan whose prices these are. For another plan, or none, the app loads the record again. */
  pricedByPlanId?: Identifier;
}
