// What helps a mouse and a keyboard. No first screen waits for it.
import '@/platform/focusReturn';
import '@/platform/sidewaysScroll';
