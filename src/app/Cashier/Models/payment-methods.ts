/** A method that the player may use. */
export interface AccessPaymentMethods {
  IdPaymentMethod: number;
  /** The address of its logo. */
  ImgPaymentMethod?: string;
  components?: readonly ComponentDto[] | null;
}

export interface ComponentDto {
  /** An access code, such as "depSkrill". */
  routerLink?: string;
}

/** The same by its name. */
export interface PaymentMethodDto {
  Id: number;
  Name?: string;
}
