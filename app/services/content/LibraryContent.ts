import type { Identifier } from 'app/services/Identifier';
import type { ContentType } from './ContentTypes';

/** Percentages from 0 to 100: the latest position and the furthest ever reached. */
export interface ContentCompletion {
  currentPercentage?: number;
  maxPercentage?: number;
}

export interface ContentAuthor {
  id: Identifier;
  accountId?: Identifier;
  name: string;
  photo?: string;
  title?: string;
  externalUrl?: string;
}

export interface LibraryContent {
  id: number;
  title: string;
  description?: string;
  type: ContentType;
  modelName?: 'journey' | 'exercise' | 'media' | 'webview';
  modelId?: Identifier;
  /** In seconds. */
  duration?: number;
  completion?: ContentCompletion;
  /** Shown instead of the icon of its type. */
  customIcon?: string;
  /** The text of the landing's main button. */
  customCTA?: string;
  portraitCover?: string;
  landscapeCover?: string;
  /** The media file or the page. */
  url?: string;
  /** The address to share. */
  canonicalUrl?: string;
  bookmarked?: boolean;
  authors?: ContentAuthor[];
  /** The parts of a journey. */
  contents?: LibraryContent[];
  noSpeedControl?: boolean;
}
