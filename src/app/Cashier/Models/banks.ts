export interface BankModel {
  Id: number;
  Name?: string;
}

export interface TypeAccountModel {
  Code?: string;
  Description?: string;
}

export interface TypeIdentificationModel {
  Code?: string;
  Description?: string;
}

/** One that a bank takes. */
export interface CurrencyDto {
  Id: number;
  Description?: string;
  /** Its name, also for amounts in words. */
  Currency?: string;
  Symbol?: string;
}
