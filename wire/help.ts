import { z } from 'zod';

export interface HelpCategory {
  id: number;
  name: string;
}

export interface HelpSection {
  id: number;
  category_id: number;
  name: string;
}

export interface HelpArticle {
  id: number;
  title: string;
  /** The article as HTML. Its lines must remain separate when the app removes the tags. */
  body: string;
}

export interface HelpSearchResult {
  id: number;
  section_id: number;
  title: string;
}

export const searchQuery = z.strictObject({ query: z.string() });

export const uploadQuery = z.strictObject({ filename: z.string().min(1) });

export const uploadBody = z.instanceof(Uint8Array, { error: 'must be the bytes of a picture, as octets' });

export interface Upload {
  upload?: { token: string; attachment: { file_name: string } };
}
