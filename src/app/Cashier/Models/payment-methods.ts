/** A method that the player may use. */
export interface AccessPaymentMethods {
  IdPaymentMethod: number;
  /** The address of its logo. */
  ImgPaymentMethod?: string;
  components?: readonly ComponentDto[] | null;
}

export interface ComponentDto {
  /** An access code, such as "depSkrill"; of a page that this client doesn't have, a number too. */
  routerLink?: string | number;
}

/** The same by its name. */
export interface PaymentMethodDto {
  Id: number;
  Name?: string;
}
