/** The phone's wallet, as far as it follows the customer's sign-in. Only iPhones have one, and only they load this. */
export { resetApplePayService } from '#/features/wallets/applePay';
export { handleApplePayAfterLogin, handleApplePayOnReactiveApp } from '#/features/wallets/extension';
