export { amountText as money } from '#/components/fields/AmountLabel';
