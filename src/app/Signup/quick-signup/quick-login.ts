/**
 * The page of the brand's web site that logs a new player in. It takes the scheme of the client's own
 * page, which an app on a phone lacks. Undefined without a host that can be trusted to be one.
 */
export function quickLoginAddress(
  domain: string,
  player: string,
  password: string,
  scheme: string,
): string | undefined {
  if (!/^[a-z0-9-]+(\.[a-z0-9-]+)+$/i.test(domain)) return undefined;
  const secure = /^https?:$/.test(scheme) ? '' : 'https:';
  try {
    const access = encodeURIComponent(btoa(`${player}:${password}`));
    return `${secure}//${domain}/quicklogin?access=${access}&welcome=1`;
  } catch {
    return undefined;
  }
}
