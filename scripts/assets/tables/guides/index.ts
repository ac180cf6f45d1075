/*
 * Gathers the guide pictures of the folder into one record and adds the map picture for lesson
 * places. The map is built in layers: a faded street plan, pins on top, then the heading and a
 * shield. The groups are spread in a chosen order, and a key that occurs twice would take the
 * later drawing.
 */
import type { Drawing } from '../../draw';
import { note, sheet, still, title } from '../../text';
import { pins } from '../icons';
import { cashReceipt } from './cashReceipt';
import { paymentSteps } from './paymentSteps';
import { rules } from './rules';
import { safePayment } from './safePayment';

/**
 * The mask goes from transparent to solid over the first 30 percent, 75 of the 250 units, so the
 * map fades in below the heading instead of starting with a hard edge.
 */
const town = `<svg viewBox="0 0 375 250" style="position:absolute;left:0;bottom:0;width:375px;height:250px">
  <defs><linearGradient id="fade" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#fff" stop-opacity="0"/><stop offset=".3" stop-color="#fff"/></linearGradient><mask id="m"><rect width="375" height="250" fill="url(#fade)"/></mask></defs>
  <g mask="url(#m)"><rect width="375" height="250" fill="#E3F6EE"/>
  <path d="M-10 214c90-34 130 26 220-4s120-10 180-30v80H-10z" fill="#BFE6FF"/>
  <path d="M230 40h90v60h-90zM18 120h76v52H18z" fill="#BDEBCB"/>
  <g stroke="#fff" fill="none"><path d="M-10 96l400-34M120-10l34 270M300-10l-22 220" stroke-width="15"/><path d="M-10 186l400-50M50 60l10 140M210 40l10 130" stroke-width="8"/></g></g></svg>`;

/**
 * Takes the top left corner and makes the height 1.25 times the width: the pin at 66, 208 with
 * size 44 is 55 high, so the middle of its foot is at 88, 263.
 */
const pin = (kind: keyof typeof pins, x: number, y: number, size: number) =>
  `<div style="position:absolute;left:${x}px;top:${y}px;width:${size}px;height:${size * 1.25}px;filter:drop-shadow(0 6px 6px rgba(20,60,60,.25))">${pins[kind]}</div>`;

/**
 * The heading needs position:relative. The map layer is absolutely positioned and would otherwise
 * be painted over it.
 */
const place = `<div style="position:absolute;inset:0">${town}${pin('place', 66, 208, 44)}${pin('chosen', 158, 176, 66)}${pin('group', 270, 200, 44)}${pin('place', 228, 288, 36)}</div>
  <div class="col centre tight" style="position:relative">${title('안전한 과외장소,\n*지도에서 바로* 찾아보세요', 25)}${note('공부하기 좋은 곳을 회원들이 함께 알려줘요', 14)}</div>
  ${still('shield mint', 54, 'position:absolute;left:302px;top:302px')}`;

/**
 * Takes three drawings out of the payment group so they can be placed further down; the rest keep
 * their order.
 */
const {
  escrow_payment_detail_tutor_profile,
  safe_gradient,
  escrow_payment_toss_auth_guide,
  ...payment
} = safePayment;

export const guides: Record<string, Drawing> = {
  ...rules,
  ...payment,
  ...paymentSteps,
  escrow_payment_detail_tutor_profile,
  safe_gradient,
  ...cashReceipt,
  escrow_payment_toss_auth_guide,
  secure_tutoring_place_main: sheet([375, 375], 'mint', place, { padding: 30 }),
};
