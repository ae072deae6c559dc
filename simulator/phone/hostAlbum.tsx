import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomPanel } from '../../src/kit/pickers/wheel/BottomPanel';
import { PanelBar } from '../../src/kit/pickers/wheel/PanelBar';
import { Image, Text, TouchableOpacity } from '../../src/look/primitives';
import { settings } from '../../src/config/settings';
import { showOverlay } from '../../src/look/layer/overlay';
import { chooseFile, type ChosenFile } from './chooseFile';
import { phone } from './phone';

export interface AlbumRequest {
  title: string;
  most: number;
  /** Names of sample files on the picture host. */
  samples: string[];
  /** Width by height of the part that is cut out. */
  ratio?: number;
}

const isVideo = (name: string) => name.endsWith('.mp4');

const addressOf = (name: string) => `${settings.hosts.picture}/sample/${name}`;

/** A photo as the camera would store it: the picture host's drawings are no photos yet. */
async function photograph(address: string, ratio?: number): Promise<Blob> {
  const picture = new window.Image();
  picture.src = address;
  await picture.decode();
  const { naturalWidth: width, naturalHeight: height } = picture;
  const canvas = document.createElement('canvas');
  canvas.width = ratio ? Math.min(width, height * ratio) : width;
  canvas.height = ratio ? canvas.width / ratio : height;
  const place = [(canvas.width - width) / 2, (canvas.height - height) / 2] as const;
  const draw = canvas.getContext('2d')!;
  // Drawings have clear corners, photos none.
  draw.fillStyle = '#FFFFFF';
  draw.fillRect(0, 0, canvas.width, canvas.height);
  draw.drawImage(picture, ...place, width, height);
  return new Promise((resolve) => canvas.toBlob((blob) => resolve(blob!), 'image/jpeg', 0.9));
}

async function take(name: string, { ratio }: AlbumRequest): Promise<ChosenFile> {
  const address = addressOf(name);
  const blob = isVideo(name)
    ? await (await fetch(address)).blob()
    : await photograph(address, ratio);
  return { uri: `${URL.createObjectURL(blob)}#/${name}`, file: new File([blob], name) };
}

/** The host's camera and album: sample pictures or a file of this computer. Tests get the first sample. */
export function openAlbum(request: AlbumRequest): Promise<ChosenFile[]> {
  const { samples } = request;
  if (typeof document === 'undefined') {
    // Android's own picker gives neither a path nor a name.
    const uri =
      phone.os === 'android' ? 'content://media/picker/0/media/33' : `/phone/album/${samples[0]}`;
    return Promise.resolve([{ uri }]);
  }
  return new Promise((resolve, reject) => {
    const cancel = () => {
      layer.remove();
      reject('用户取消');
    };
    const layer = showOverlay(
      <Album
        request={request}
        onTake={(files) => {
          layer.remove();
          resolve(files);
        }}
        onCancel={cancel}
      />,
      cancel,
    );
  });
}

interface AlbumProps {
  request: AlbumRequest;
  onTake: (files: ChosenFile[]) => void;
  onCancel: () => void;
}

function Album({ request, onTake, onCancel }: AlbumProps) {
  const { title, most, samples } = request;
  const [chosen, setChosen] = useState<string[]>([]);
  const confirm = async () => onTake(await Promise.all(chosen.map((name) => take(name, request))));
  const press = (name: string) =>
    setChosen((names) => {
      if (names.includes(name)) return names.filter((other) => other !== name);
      return most === 1 ? [name] : [...names, name].slice(0, most);
    });
  const openFile = () =>
    chooseFile(
      [!samples.every(isVideo) && 'image/*', samples.some(isVideo) && 'video/*']
        .filter(Boolean)
        .join(),
      '',
    ).then(
      (file) => onTake([file]),
      () => {},
    );
  return (
    // The host's album covers the module, whatever that shows meanwhile.
    <BottomPanel shadeColor="#2B2E35" onShadePress={onCancel}>
      <PanelBar
        cancelText="取消"
        onCancel={onCancel}
        confirmText={`使用${chosen.length ? `(${chosen.length})` : ''}`}
        onConfirm={() => chosen.length > 0 && confirm()}
      >
        <Text>{title}</Text>
      </PanelBar>
      <View style={styles.grid}>
        {samples.map((name) => (
          <TouchableOpacity
            key={name}
            accessibilityLabel={name}
            style={[styles.tile, chosen.includes(name) && styles.chosen]}
            onPress={() => press(name)}
          >
            <Image
              source={{
                uri: addressOf(name) + (isVideo(name) ? '?x-oss-process=video/snapshot' : ''),
              }}
              style={StyleSheet.absoluteFill}
            />
          </TouchableOpacity>
        ))}
        <TouchableOpacity style={styles.tile} onPress={openFile}>
          <Text>本机文件</Text>
        </TouchableOpacity>
      </View>
    </BottomPanel>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, padding: 12 },
  tile: {
    width: '23.5%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F0F0F0',
    overflow: 'hidden',
  },
  chosen: { borderWidth: 4, borderColor: '#3271F6' },
});
