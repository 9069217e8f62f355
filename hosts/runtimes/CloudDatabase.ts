type Document = Record<string, unknown>;

/** A host's database. Hand the same one to the next stand-in, and the player has changed his phone. */
export class CloudDatabase {
  /** By "collection/id". */
  readonly documents = new Map<string, Document>();

  get(collection: string, id: string): Document | undefined {
    const document = this.documents.get(`${collection}/${id}`);
    return document && JSON.parse(JSON.stringify(document));
  }

  add(collection: string, record: object): void {
    const key = `${collection}/${(record as Document)._id}`;
    if (this.documents.has(key)) throw { errMsg: `${key} exists` };
    this.documents.set(key, { ...record });
  }

  update(collection: string, id: string, fields: object): void {
    const document = this.get(collection, id);
    if (document) this.documents.set(`${collection}/${id}`, { ...document, ...fields });
  }
}
