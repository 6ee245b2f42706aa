/** What the player is about to do. */
export const TlFraudPreventionsActionsEnum = { Signup: 'signup', Cashier: 'cashier' } as const;
export type TlFraudPreventionsActionsEnum =
  (typeof TlFraudPreventionsActionsEnum)[keyof typeof TlFraudPreventionsActionsEnum];

export interface TlFraudPreventionsDetailsDto {
  Rule: TlFraudPreventionsActionsEnum;
  IdSite: number;
  Ip: string;
  /** The fingerprint of the device. */
  BlackBox?: string;
}
