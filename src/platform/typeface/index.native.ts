/** The typeface is part of the installed app. */
export function loadTypeface() {}
