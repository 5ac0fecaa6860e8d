"""Learns to restore small compressed drawings:  python3 learn.py DRAWINGS LEARNT.json MINUTES

Goes on from what LEARNT.json holds; without that file it begins anew."""

import base64
import io
import json
import math
import os
import random
import sys
import time
from pathlib import Path

import numpy as np
import torch
import torch.nn.functional as F
from PIL import Image
from torch import nn
from torch.utils.data import DataLoader, IterableDataset

# Pixels of a small picture's part, and what is left out of account at the restored one's border: it lacks its surroundings.
PART = 48
BORDER = 12
# A picture goes on beyond its border, so that the network learns what borders look like.
BEYOND = 8
BATCH = 32
LAYERS = 8
VALUES = 48
# No larger value fits the numbers of the program that uses the network.
LARGEST = 4


class Network(nn.Module):
    """As sidecar/pictures/restored/network.ts works it out."""

    def __init__(self):
        super().__init__()
        inputs = [12] + [VALUES] * (LAYERS - 1)
        self.layers = nn.ModuleList(nn.Conv2d(count, VALUES, 3, padding=1) for count in inputs)
        nn.init.zeros_(self.layers[-1].bias)
        self.layers[-1].weight.data.mul_(0.1)

    def forward(self, small):
        first, *middle, last = self.layers
        main = F.relu(first(F.pixel_unshuffle(small, 2)))
        for one, other in zip(middle[::2], middle[1::2]):
            main = (main + other(F.relu(one(main)).clamp(max=LARGEST))).clamp(-LARGEST, LARGEST)
        return smooth(small) + F.pixel_shuffle(last(main), 4)


def smooth(small):
    return F.interpolate(small, scale_factor=2, mode="bilinear", align_corners=False)


def small_and_drawn(file, chance):
    """A drawing as a small picture from the web, and at twice the size as it was drawn."""
    drawing = Image.open(file).convert("RGBA")
    ground = (255,) * 3 if chance.random() < 0.8 else tuple(chance.randrange(256) for _ in range(3))
    page = Image.new("RGBA", drawing.size, ground + (255,))
    drawing = Image.alpha_composite(page, drawing).convert("RGB")
    side = chance.choice([300, 500]) if chance.random() < 0.35 else 190 * 3.2 ** chance.random()
    width, height = (max(PART, round(length * side / max(drawing.size))) for length in drawing.size)
    ways = [Image.BOX, Image.LANCZOS, Image.BICUBIC, Image.HAMMING, Image.BILINEAR]
    small = drawing.resize((width, height), chance.choice(ways))
    drawn = drawing.resize((2 * width, 2 * height), Image.HAMMING)
    if chance.random() < 0.78:
        jpeg = io.BytesIO()
        quality = chance.choice([30, 60, 85]) if chance.random() < 0.3 else chance.randint(22, 94)
        small.save(jpeg, "JPEG", quality=quality, subsampling=0 if chance.random() < 0.12 else 2)
        small = Image.open(jpeg)
    beyond = lambda picture, by: np.pad(np.asarray(picture), ((by, by), (by, by), (0, 0)), "edge")
    return beyond(small, BEYOND), beyond(drawn, 2 * BEYOND)


def parts(file, chance):
    """Some parts of a drawing, mostly where it has many edges."""
    small, drawn = small_and_drawn(file, chance)
    levels = drawn.astype(np.int16)
    steps = np.abs(np.diff(levels, axis=1)).sum(2)[:-1] + np.abs(np.diff(levels, axis=0)).sum(2)[:, :-1]

    def place():
        x, y = (2 * chance.randrange((length - PART) // 2 + 1) for length in (small.shape[1], small.shape[0]))
        within = steps[2 * y + 16 : 2 * (y + PART) - 16, 2 * x + 16 : 2 * (x + PART) - 16]
        return (within > 20).mean(), x, y

    for _ in range(5):
        edges, x, y = max(place() for _ in range(chance.choice([1, 4, 8])))
        if edges >= 0.005:
            yield small[y : y + PART, x : x + PART], drawn[2 * y : 2 * (y + PART), 2 * x : 2 * (x + PART)]


class Parts(IterableDataset):
    """Parts without end, those of one drawing far from each other."""

    def __init__(self, files):
        self.files = files

    def __iter__(self):
        chance = random.Random(torch.initial_seed())
        kept = []
        while True:
            for part in parts(chance.choice(self.files), chance):
                kept.append(part)
                if len(kept) > 500:
                    at = chance.randrange(len(kept))
                    kept[at], kept[-1] = kept[-1], kept[at]
                    yield tuple(map(turned(chance), kept.pop()))


def turned(chance):
    """Turns or mirrors both in the same way."""
    quarters, is_mirrored = chance.randrange(4), chance.random() < 0.5
    return lambda picture: np.rot90(picture[:, ::-1] if is_mirrored else picture, quarters).copy()


def channels(pictures):
    return pictures.permute(0, 3, 1, 2).float().div(255).contiguous(memory_format=torch.channels_last)


def difference(one, other):
    return (one - other)[:, :, BORDER:-BORDER, BORDER:-BORDER]


def learn(network, drawings, minutes, rate, save):
    files = sorted(Path(drawings).glob("*.png"))
    chance = random.Random(0)
    judged = [part for file in files[::50] for part in parts(file, chance)][:1000]
    small, drawn = (channels(torch.from_numpy(np.stack(pictures))) for pictures in zip(*judged))
    levels_off = lambda restored: 255 * difference(restored, drawn).abs().mean().item()
    learnt_from = [file for i, file in enumerate(files) if i % 50]
    batches = DataLoader(Parts(learnt_from), BATCH, num_workers=max(1, os.cpu_count() // 3))
    optimizer = torch.optim.Adam(network.parameters(), betas=(0.9, 0.99))
    start = told = time.time()
    for step, batch in enumerate(batches):
        done = (time.time() - start) / 60 / minutes
        if done >= 1 or time.time() - told > 120:
            told = time.time()
            with torch.no_grad():
                restored = torch.cat([network(some) for some in small.split(100)]).clamp(0, 1)
            print(f"{min(done, 1):.0%} after {step} steps: {levels_off(restored):.3f} levels off, {levels_off(smooth(small)):.3f} before", flush=True)
            save(network)
        if done >= 1:
            return
        for group in optimizer.param_groups:
            group["lr"] = rate * min(1, (step + 1) / 200) * (0.5 + 0.5 * math.cos(math.pi * done)) + 2e-6
        seen, wanted = map(channels, batch)
        off = difference(network(seen), wanted)
        optimizer.zero_grad()
        torch.sqrt(off * off + 1e-5).mean().backward()
        nn.utils.clip_grad_norm_(network.parameters(), 0.5)
        optimizer.step()


# A file has the weights of a dozen values side by side, each in a byte as a part of the value's largest one.


def written(layer):
    weights = layer.weight.detach().numpy()
    to, inputs = weights.shape[:2]
    scales = np.abs(weights).reshape(to, -1).max(1) / 127 + 1e-12
    parts = np.round(weights / scales[:, None, None, None]).astype(np.int8)
    dozens = parts.transpose(0, 2, 3, 1).reshape(to // 12, 12, -1).transpose(0, 2, 1)
    rounded = lambda numbers: [float(f"{number:.4g}") for number in numbers]
    return {
        "from": inputs,
        "to": to,
        "starts": rounded(layer.bias.detach().numpy()),
        "scales": rounded(scales),
        "weights": base64.b64encode(dozens.tobytes()).decode(),
    }


def read(layer, learnt):
    dozens = np.frombuffer(base64.b64decode(learnt["weights"]), np.int8).reshape(learnt["to"] // 12, -1, 12)
    parts = dozens.transpose(0, 2, 1).reshape(learnt["to"], 3, 3, learnt["from"]).transpose(0, 3, 1, 2)
    weights = parts * np.array(learnt["scales"])[:, None, None, None]
    layer.weight.data = torch.from_numpy(weights).float().contiguous()
    layer.bias.data = torch.tensor(learnt["starts"])


if __name__ == "__main__":
    drawings, file, minutes = sys.argv[1], Path(sys.argv[2]), float(sys.argv[3])
    network = Network()
    goes_on = file.exists()
    if goes_on:
        for layer, learnt in zip(network.layers, json.loads(file.read_text())["layers"]):
            read(layer, learnt)
    network.to(memory_format=torch.channels_last)
    save = lambda network: file.write_text(json.dumps({"layers": [written(layer) for layer in network.layers]}))
    learn(network, drawings, minutes, 6e-4 if goes_on else 1.5e-3, save)
