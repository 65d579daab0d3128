import { isSection, type MenuObject, type Section } from '../model/menuObject';

export interface MenuModuleOptions {
  loadEntries: () => Promise<readonly MenuObject[]>;
  setIsReady: (isReady: boolean) => void;
}

/** Holds a menu's sections. It is ready once it has loaded them. */
export class MvlMenuModule {
  sections: readonly Section[] = [];
  private readonly options: MenuModuleOptions;

  constructor(options: MenuModuleOptions) {
    this.options = options;
  }

  async load() {
    this.options.setIsReady(false);
    this.sections = (await this.options.loadEntries()).filter(isSection);
    this.options.setIsReady(true);
  }
}
