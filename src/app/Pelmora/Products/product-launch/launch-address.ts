import type { InitProductResponse } from '../../../models/product-launch';

/** The text that a launch answers with, most often an address; empty where it can't be read. */
export function textIn({ Url }: InitProductResponse): string {
  try {
    return atob(Url ?? '');
  } catch {
    return '';
  }
}
