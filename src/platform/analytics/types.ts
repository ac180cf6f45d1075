export interface ScreenView {
  screen_name: string;
  screen_class: string;
  [field: string]: string | number | boolean;
}

export interface Analytics {
  logScreenView(view: ScreenView): Promise<void>;
}
