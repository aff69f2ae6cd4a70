/** A value that depends on the language. */
export class ZorvaneTranslatable<Value, Translation = Value> {
  languages: Record<string, Translation> = {};

  constructor(public defaults: Value) {}

  addLanguage(code: string, value: Translation): void {
    this.languages[code] = value;
  }

  deleteLanguage(code: string): boolean {
    return delete this.languages[code];
  }

  /** The value for the language, or the default one when it has none of its own. */
  getLanguage(code: string): Value | Translation {
    return this.languages[code] ?? this.defaults;
  }
}
