export interface RequestNoteDto {
  IdTransaction: number;
}

export interface RequestTransactionNote {
  IdTransaction: number;
  Note: string;
}

/** What the player or customer service wrote about a transaction. */
export interface NoteDto {
  Note?: string;
  Author?: string;
  ByCustomerService?: boolean;
  /** Above 0: of somebody at customer service who has a name. */
  IdUser?: number;
  /** The text is gone where it isn't active, or was deleted. */
  IsActive?: boolean;
  IsDeleted?: boolean;
  NoteDateTime?: string;
}
