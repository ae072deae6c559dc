import { CUSTOMER, PAID, RECEIVED, WORKER } from '../../shared/books/books';
/** Numbers of the books: what a tab does, whom the money concerns, and where its kinds are kept. */
export const ReceiptPaymentType = {
  OPERATION_TYPE_RECEIPT: RECEIVED,
  OPERATION_TYPE_PAYMENT: PAID,
  /** Also the label types of their kinds. */
  RECEIPT_AUNT_MONEY: 6,
  PAYMENT_AUNT_MONEY: 7,
  RECEIPT_CLUE_MONEY: 8,
  PAYMENT_CLUE_MONEY: 9,
  ROLE_CLUE: CUSTOMER,
  ROLO_AUNT: WORKER,
} as const;

export const ReceiptPaymentRequestSource = { defaultType: 0, workOrder: 1 } as const;
