import { environment } from '../../../../environments/environment';
import { stored } from '../../../Services/stored';

/** Where the player is, for a gateway that watches it. A brand's page may leave a single character for nothing. */
export function clientAddress(): string {
  const address = stored.ClientIp.read() ?? '';
  return address.length > 1 ? address : environment.FraudPlaceholderIp;
}
