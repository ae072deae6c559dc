export interface ChosenFile {
  /** Local address, whose last segment is the file's name. */
  uri: string;
  file?: File;
}

/** The phone's file chooser: the browser's own, or the sample in tests. */
export function chooseFile(accept: string, sample: string): Promise<ChosenFile> {
  if (typeof document === 'undefined') {
    return Promise.resolve({ uri: `file:///phone/documents/${encodeURIComponent(sample)}` });
  }
  return new Promise((resolve, reject) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    input.addEventListener('cancel', () => reject('用户取消'));
    input.addEventListener('change', () => {
      const file = input.files![0]!;
      const uri = `${URL.createObjectURL(file)}#/${encodeURIComponent(file.name)}`;
      resolve({ uri, file });
    });
    input.click();
  });
}
