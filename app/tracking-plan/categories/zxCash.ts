/*
 * Declares the events of the cash section. The daily balance and the closing each pair a start
 * with a completion, while new sales and expenses record the start alone.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { ga: true };

export default {
  name: 'ZX_CASH',
  description: 'The cash section of Pallinor.',
  actions: {
    newSaleStart: { name: 'new_sale_start', tools },
    newExpenseStart: { name: 'new_expense_start', tools },
    dailyCashBalanceStart: { name: 'daily_cash_balance_start', tools },
    dailyCashBalance: { name: 'daily_cash_balance', tools },
    closeCashStart: { name: 'close_cash_start', tools },
    closeCash: { name: 'close_cash', tools },
  },
} satisfies TrackingCategoryDefinition;
