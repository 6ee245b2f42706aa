/** Language ids of requests and player records. */
export const IdLanguageEnum = { English: 0, Spanish: 1 } as const;
export type IdLanguageEnum = (typeof IdLanguageEnum)[keyof typeof IdLanguageEnum];
