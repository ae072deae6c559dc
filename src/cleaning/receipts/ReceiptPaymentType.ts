/** Numbers of the books: what a tab does, whom the money concerns, and where its kinds are kept. */
export const ReceiptPaymentType = {
  OPERATION_TYPE_RECEIPT: 1,
  OPERATION_TYPE_PAYMENT: 2,
  /** Also the label types of their kinds. */
  RECEIPT_AUNT_MONEY: 6,
  PAYMENT_AUNT_MONEY: 7,
  RECEIPT_CLUE_MONEY: 8,
  PAYMENT_CLUE_MONEY: 9,
  ROLE_CLUE: 1,
  ROLO_AUNT: 6,
} as const;

export const ReceiptPaymentRequestSource = { defaultType: 0, workOrder: 1 } as const;
