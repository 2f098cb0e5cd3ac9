import { TextProfit } from "app/components/texts/TextProfit";

const PROFITS = ["declaration.profit1", "declaration.profit2", "declaration.profit3", "declaration.profit4"] as const;

/** What patients get out of a primary-care declaration. */
export const DeclarationProfits = () => PROFITS.map((tx) => <TextProfit key={tx} tx={tx} />);
