/** A number as the servers know it: without leading "+" signs and zeros. */
export const completePhone = (phone: string) => phone.replace(/^\++/, '').replace(/^0+/, '');
