/*
 * Selects the loyalty benefits that a member can use now and puts them into the form that is sent.
 * benefitsToday keeps the plans that name the level and pass holdsToday, where each condition that
 * a plan leaves out counts as met. All dates are compared in this machine's local time.
 */
import { productIdOf } from '../data/choices';
import { type BenefitPlan, benefits } from '../data/structure/loyalty';
import { weekdayOf } from './hours';
import type { Benefit } from './terms';

type Member = { birthdate: string | null; subscription_at?: string } | undefined;

/** Whether today is the customer's birthday. */
function isBirthday(member: Member, now: Date) {
  // Splitting the text avoids a shift of zone: a Date made from "1990-05-15" is midnight UTC,
  // which can be the previous day locally. Without a birthdate, both parts are undefined and match
  // no day.
  const [, month, day] = member?.birthdate?.split('-').map(Number) ?? [];
  return month === now.getMonth() + 1 && day === now.getDate();
}

function isAnniversary(member: Member, now: Date) {
  if (!member?.subscription_at) return false;
  const joined = new Date(member.subscription_at);
  return (
    joined.getMonth() === now.getMonth() &&
    joined.getDate() === now.getDate() &&
    joined.getFullYear() < now.getFullYear()
  );
}

/** Whether a benefit of the member's level holds today. */
export const holdsToday = ({ days, onBirthday, onAnniversary }: BenefitPlan, member: Member, now: Date) =>
  (!days || days.includes(weekdayOf(now))) &&
  (!onBirthday || isBirthday(member, now)) &&
  (!onAnniversary || isAnniversary(member, now));

/**
 * A level inherits nothing from the levels below it; a plan has to list each one.
 */
export const benefitsToday = (level: number, member: Member, now: Date): Benefit[] =>
  benefits
    .filter(plan => plan.levels.some(one => one === level) && holdsToday(plan, member, now))
    .map(({ category, discount, products, size }) => ({
      category,
      discount,
      products: products.map(key => ({ id: productIdOf(key) })),
      pizza_size: size,
    }));
