/** In won a month. */
const PRICE = 15_100;
const QUESTIONS = 300;

/** By how much a coupon can lower a plan for so many students. */
const maximumDiscount = (people: number) => {
  if (people > 15) return 25_000;
  if (people > 10) return 20_000;
  return people > 5 ? 15_000 : 10_000;
};

export const plans = Array.from({ length: 19 }, (_, index) => {
  const people = index + 1;
  return {
    people,
    questions: people * QUESTIONS,
    price: people * PRICE,
    maximumDiscount: maximumDiscount(people),
  };
});
