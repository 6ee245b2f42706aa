import type { ConfigSite } from '../../models/site-config';

/** The address of a product's picture; empty where the server names none. */
export function pictureAddress(
  config: ConfigSite | undefined,
  name: string | undefined,
  folder = '',
): string {
  return name ? `${config?.ImgServerPath ?? ''}Products/${folder}${name}` : '';
}
