import { useState } from 'react';

import type { UserAccount } from '@/api/records';
import { uploadsOnce } from '@/api/uploads';
import type { PickedFile } from '@/platform/mediaPicker';
import { randomId } from '@/platform/randomId';

/** Each with the name that its address has in the requests. */
const kinds = { pan: 'panCard', aadhaar: 'aadharCard', rc: 'rc' } as const;

export type DocumentKind = keyof typeof kinds;
type DocumentAddresses = Partial<Record<(typeof kinds)[DocumentKind], string>>;

/** The pictures of documents that go along with a request; `asked` are those that this user still has to give. */
export function useDocuments(asked: DocumentKind[]) {
  const [files, setFiles] = useState<Partial<Record<DocumentKind, PickedFile>>>({});

  const [uploadOnce, setUploadOnce] = useState(uploadsOnce);

  /** One after the other; the first failure ends it. Nobody finds a picture by its owner's number. */
  async function upload({ number, userId }: UserAccount, purpose: 'loan' | 'insurance') {
    const addresses: DocumentAddresses = {};
    for (const kind of asked) {
      const { uri, type } = files[kind]!;
      const extension = type.split(';')[0]?.split('/')[1];
      const place = `documents/users/${number || userId}/${purpose}`;
      const key = `${place}/${randomId()}/${kind}.${extension}`;
      addresses[kinds[kind]] = await uploadOnce({ key, type, uri }, `${place} ${kind} ${uri}`);
    }
    return addresses;
  }

  return {
    asked,
    files,
    isComplete: asked.every((kind) => files[kind]),
    set: (kind: DocumentKind, file?: PickedFile) => setFiles((now) => ({ ...now, [kind]: file })),
    upload,
    /** The request has been taken: another one has pictures of its own. */
    taken: () => setUploadOnce(uploadsOnce),
  };
}

export type Documents = ReturnType<typeof useDocuments>;
