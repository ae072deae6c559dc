/** Where a worker and a customer may meet. */
export const interviewPlaces = [
  { value: 1, text: '客户家' },
  { value: 2, text: '门店' },
  { value: 3, text: '其他' },
];
