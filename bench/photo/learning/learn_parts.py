# python3 learn_parts.py LEARNT.json MINUTES FACES ... APART: learns where a face's jaw, brows, nose, eyes and lips are.
# README.md tells where the files of faces come from. Those in APART only tell how well it goes.
import base64
import json
import math
import sys
import time

import numpy as np
import torch
from torch import nn
from torch.nn import functional as F

SIDE = 224
MARKS = 68
# which mark is which in a mirror
MIRRORED = [*range(16, -1, -1), *range(26, 16, -1), 27, 28, 29, 30, 35, 34, 33, 32, 31]
MIRRORED += [45, 44, 43, 42, 47, 46, 39, 38, 37, 36, 41, 40]
MIRRORED += [54, 53, 52, 51, 50, 49, 48, 59, 58, 57, 56, 55, 64, 63, 62, 61, 60, 67, 66, 65]
BROW, NOSTRILS, EYE, LIPS, MOUTH = range(17, 22), range(31, 36), range(36, 42), range(48, 60), range(60, 68)
# so that the square root of light comes out, as photo stitch has it
VALUES = np.arange(256) / 255
TONES = np.sqrt(np.where(VALUES <= 0.04045, VALUES / 12.92, ((VALUES + 0.055) / 1.055) ** 2.4))
TONES = torch.from_numpy(np.round(TONES * 255).astype(np.uint8))


def faces_in(files):
    record = MARKS * 8 + SIDE * SIDE * 4
    data = np.concatenate([np.fromfile(file, np.uint8).reshape(-1, record) for file in files])
    marks = torch.from_numpy(data[:, : MARKS * 8].copy().view("<f4").reshape(-1, MARKS, 2))
    pixels = torch.from_numpy(data[:, MARKS * 8 :].reshape(-1, SIDE, SIDE, 4)[..., :3].copy())
    return marks, TONES[pixels.permute(0, 3, 1, 2).long()]


def crossed(marks, pixels, count):
    """More faces: each has one's skin, or a mix of two, and lies between both in shape."""
    border = torch.tensor([[x, y] for x in (8.0, 112, 216) for y in (8.0, 112, 216) if x != 112 or y != 112])
    across = torch.linspace(0, SIDE - 1, 29)
    grid = torch.stack(torch.meshgrid(across, across, indexing="xy"), -1).reshape(-1, 2)
    found = []
    while len(found) < count:
        one, other = torch.randint(len(marks), (2,)).tolist()
        between = float(torch.rand(()))
        shape = marks[one] + between * (marks[other] - marks[one])
        mix = float(torch.rand(())) * 0.5 if torch.rand(()) < 0.4 else 0
        sights = []
        for share, which in [(1 - mix, one), (mix, other)]:
            if share == 0:
                continue
            bend = bent(torch.cat([shape, border]), torch.cat([marks[which], border]))
            if (bend(shape) - marks[which]).norm(dim=1).max() > 1.5:
                break
            at = bend(grid).reshape(1, 29, 29, 2).permute(0, 3, 1, 2)
            at = F.interpolate(at, size=(SIDE, SIDE), mode="bilinear", align_corners=True).permute(0, 2, 3, 1)
            seen = F.grid_sample(pixels[which][None].float(), at / (SIDE - 1) * 2 - 1, align_corners=True, padding_mode="border")
            sights.append(share * seen[0])
        else:
            found.append((shape, sum(sights).round().clamp(0, 255).byte()))
    return torch.stack([shape for shape, _ in found]), torch.stack([seen for _, seen in found])


def bent(places, goals):
    """The smoothest way to bend a plane so that places come to their goals."""
    count = len(places)
    flat = torch.cat([torch.ones(count, 1), places], 1)
    sums = torch.zeros(count + 3, count + 3)
    sums[:count, :count] = stiff(places, places) + 3 * torch.eye(count)
    sums[:count, count:] = flat
    sums[count:, :count] = flat.T
    wanted = torch.cat([goals - places, torch.zeros(3, 2)])
    found = torch.linalg.solve(sums, wanted)
    return lambda at: at + stiff(at, places) @ found[:count] + torch.cat([torch.ones(len(at), 1), at], 1) @ found[count:]


def stiff(some, others):
    off = (some[:, None] - others[None]).norm(dim=2)
    return off**2 * torch.log(off + 1e-6)


def mirrored(marks, pixels):
    marks = marks[:, MIRRORED].clone()
    marks[..., 0] = pixels.shape[-1] - marks[..., 0]
    return marks, pixels.flip(3)


def turned(points, angle):
    cos, sin = angle.cos()[:, None], angle.sin()[:, None]
    x, y = points[..., 0], points[..., 1]
    return torch.stack([x * cos - y * sin, x * sin + y * cos], -1)


def place(marks):
    """Of faces: their middle, their size from brows to chin, and how they lean."""
    one, other = marks[:, 36:42].mean(1), marks[:, 42:48].mean(1)
    lean = torch.atan2(other[:, 1] - one[:, 1], other[:, 0] - one[:, 0])
    upright = turned(marks, -lean)
    low, high = upright.amin(1), upright.amax(1)
    return turned(((low + high) / 2)[:, None], lean)[:, 0], high[:, 1] - low[:, 1], lean


class Look(nn.Module):
    """Looks at a square in so many cells along each side, and tells where in it marks are, from -1 to 1."""

    def __init__(self, cells, reach, widths, values, around, chosen):
        super().__init__()
        # The square's side in sizes of the face, and the marks in its middle.
        self.cells, self.reach, self.around, self.chosen = cells, reach, list(around), list(chosen)
        steps = []
        for before, width in zip([2, *widths], widths):
            steps += [nn.Conv2d(before, width, 4, stride=2, padding=1), nn.ReLU()]
        self.steps = nn.Sequential(*steps)
        self.values = nn.Linear(widths[-1] * (cells >> len(widths)) ** 2, values)
        self.marks = nn.Linear(values, 2 * len(self.chosen))

    def forward(self, seen):
        values = F.relu(self.values(F.dropout(self.steps(seen).flatten(1), 0.1, self.training)))
        return self.marks(values).reshape(len(seen), -1, 2)

    def square(self, marks, varied):
        """As it is found, and that isn't exact: least at first, and better once it was looked at."""
        middle, size, lean = place(marks)
        first, then = ([0.09, 0.05, 0.12, 0.15], [0.03, 0.03, 0.05, 0.08])
        if len(self.around) < MARKS:
            middle = marks[:, self.around].mean(1)
            first, then = ([0.05, 0.05, 0.07, 0.08], [0.015, 0.015, 0.05, 0.08])
        is_first = torch.rand(len(marks), 1) < 0.5 if varied else torch.full((len(marks), 1), len(self.around) == MARKS)
        off = torch.randn(len(marks), 4) * torch.where(is_first, torch.tensor(first), torch.tensor(then))
        return middle + off[:, :2] * size[:, None], size * off[:, 2].exp() * self.reach, lean + off[:, 3]


def seen_in(marks, pixels, square, cells, varied):
    """What lies in squares, and where the marks lie in them."""
    middle, side, lean = square
    half = (side / 2)[:, None, None]
    count, along = len(marks), pixels.shape[-1]
    fine = torch.linspace(-1 + 1 / cells, 1 - 1 / cells, cells)
    grid = torch.stack(torch.meshgrid(fine, fine, indexing="xy"), -1).reshape(1, -1, 2).expand(count, -1, -1)
    stretch = 1 + 0.05 * torch.randn(count, 1, 2) * varied
    at = turned(grid * half * stretch, lean) + middle[:, None]
    goal = turned(marks - middle[:, None], -lean) / half / stretch
    seen = F.grid_sample(
        pixels.float() / 255,
        (at / along * 2 - 1).reshape(count, cells, cells, 2),
        align_corners=False,
        padding_mode="border",
    )
    return planes(blurred(relit(seen)) if varied else seen), goal


def relit(seen):
    """Darker, paler, harder, tinted, lit from one side, in black and white."""
    count, _, height, width = seen.shape

    def some(low, high):
        return low + (high - low) * torch.rand(count, 1, 1, 1)

    seen = seen.clamp(0.002, 1) ** torch.exp(0.3 * torch.randn(count, 1, 1, 1)) * (1 + 0.08 * torch.randn(count, 3, 1, 1))
    x = torch.linspace(-1, 1, width)[None, None, None]
    y = torch.linspace(-1, 1, height)[None, None, :, None]
    way = some(0, 2 * math.pi)
    shade = torch.sigmoid(some(1, 8) * (x * way.cos() + y * way.sin() - some(-0.7, 0.7)))
    seen = seen * (1 - shade * some(0, 0.75) * (some(0, 1) < 0.4))
    seen = ((seen - 0.5) * some(0.7, 1.5) + 0.5 + some(-0.12, 0.12)).clamp(0, 1)
    return torch.where(some(0, 1) < 0.25, seen.mean(1, keepdim=True), seen)


def blurred(seen):
    coarse = F.interpolate(F.avg_pool2d(seen, 2), scale_factor=2, mode="bilinear", align_corners=False)
    share = torch.rand(len(seen), 1, 1, 1)
    seen = seen + (share - 0.5).clamp(0) * 2 * (coarse - seen)
    return seen + 0.03 * torch.rand(len(seen), 1, 1, 1) * torch.randn_like(seen)


def planes(seen):
    """How light and how red it is, beside the mean."""
    light = (seen[:, :1] + 2 * seen[:, 1:2] + seen[:, 2:]) / 4
    red = seen[:, :1] - seen[:, 1:2]
    spread = light.std((2, 3), keepdim=True, unbiased=False) + 0.03
    both = torch.cat([light, 2 * red], 1)
    return (both - both.mean((2, 3), keepdim=True)) / spread


LOOKS = {
    "face": Look(48, 1.7, [16, 32, 40, 48], 64, range(MARKS), range(MARKS)),
    "eye": Look(32, 0.58, [16, 32, 32], 32, EYE, [*BROW, *EYE]),
    "lips": Look(32, 0.76, [16, 32, 32], 32, LIPS, [*NOSTRILS, *LIPS, *MOUTH]),
}


def windows(look, marks, pixels):
    """What a look may see of faces: smaller pictures are faster."""
    if len(look.around) == MARKS:
        return marks / 2, F.avg_pool2d(pixels.float(), 2).round().byte()
    if look.around == list(EYE):
        both = mirrored(marks, pixels)
        marks, pixels = torch.cat([marks, both[0]]), torch.cat([pixels, both[1]])
    side = int(SIDE / 3 * look.reach * 1.7)
    start = (marks[:, look.around].mean(1) - side / 2).round().clamp(0, SIDE - side).long()
    cut = [picture[:, y : y + side, x : x + side] for picture, (x, y) in zip(pixels, start.tolist())]
    return marks - start[:, None], torch.stack(cut)


def offs(look, marks, guess, goal, side):
    """In distances between the eyes."""
    eyes = (marks[:, 36:42].mean(1) - marks[:, 42:48].mean(1)).norm(dim=1)
    # from the side, eyes are close to each other
    eyes = torch.maximum(eyes, 0.35 * side / look.reach)
    return (guess - goal[:, look.chosen]).norm(dim=2) * (side / 2 / eyes)[:, None]


def learn(name, minutes, faces, apart):
    look = LOOKS[name]
    marks, pixels = windows(look, *faces)
    apart = windows(look, *apart)
    change = torch.optim.AdamW(look.parameters(), lr=2e-3, weight_decay=0.02)
    begin = told = time.time()
    steps, learning = 0, 0.0
    while (done := (time.time() - begin) / 60 / minutes) < 1:
        for group in change.param_groups:
            group["lr"] = 2e-3 * min(1, steps / 100 + 0.01) * (0.505 + 0.495 * math.cos(math.pi * done))
        some = torch.randint(len(marks), (64,))
        own, photo = marks[some], pixels[some]
        if look.around != list(EYE):
            back = mirrored(own[:32], photo[:32])
            own, photo = torch.cat([back[0], own[32:]]), torch.cat([back[1], photo[32:]])
        square = look.square(own, True)
        seen, goal = seen_in(own, photo, square, look.cells, True)
        loss = offs(look, own, look(seen), goal, square[1]).mean()
        change.zero_grad()
        loss.backward()
        change.step()
        steps += 1
        learning += 0.02 * (float(loss) - learning)
        if time.time() - told > 40:
            told = time.time()
            print(f"{name} {done:.0%}, {steps} steps, learning {learning:.3f}: {report(look, *apart)}", flush=True)
    print(f"{name}, {steps} steps, learning {learning:.3f}: {report(look, *apart)}", flush=True)


def report(look, marks, pixels):
    look.eval()
    torch.manual_seed(5)
    with torch.no_grad():
        square = look.square(marks, False)
        seen, goal = seen_in(marks, pixels, square, look.cells, False)
        off = offs(look, marks, look(seen), goal, square[1])
    look.train()
    torch.manual_seed(time.time_ns() % 2**31)
    told = []
    for part, own in {"jaw": range(17), "brows": range(17, 27), "nose": range(27, 36), "eyes": range(36, 48), "lips": range(48, 68)}.items():
        at = [i for i, mark in enumerate(look.chosen) if mark in own]
        if at:
            told.append(f"{part} {float(off[:, at].mean(1).median()):.3f}")
    return ", ".join(told)


def as_bytes(layer, cells=1):
    """Those of all answers for a value side by side, values cell by cell; each as its part of the answer's largest one."""
    weights = layer.weight.detach().numpy()
    count = len(weights)
    scales = np.abs(weights.reshape(count, -1)).max(1) / 127
    side = weights.shape[-1] if weights.ndim == 4 else cells
    whole = np.round(weights.reshape(count, -1, side, side) / scales[:, None, None, None]).astype(np.int8)
    starts = layer.bias.detach().numpy()
    return {
        "starts": rounded(starts),
        "scales": rounded(scales),
        "weights": base64.b64encode(whole.transpose(2, 3, 1, 0).tobytes()).decode(),
    }


def rounded(values):
    return [float(f"{value:.3g}") for value in values]


def save(target):
    file = {
        name: {
            "steps": [as_bytes(step) for step in look.steps if isinstance(step, nn.Conv2d)],
            "values": as_bytes(look.values, look.cells >> len(look.steps) // 2),
            "marks": as_bytes(look.marks),
        }
        for name, look in LOOKS.items()
    }
    with open(target, "w") as out:
        json.dump(file, out)


if __name__ == "__main__":
    target, minutes, files = sys.argv[1], float(sys.argv[2]), sys.argv[3:]
    torch.set_num_threads(3)
    torch.manual_seed(1)
    apart = faces_in(files[-1:])
    faces = faces_in(files[:-1])
    print(f"{len(faces[0])} faces to learn from, {len(apart[0])} to judge by", flush=True)
    more = crossed(*faces, 12 * len(faces[0]))
    faces = torch.cat([faces[0].repeat(4, 1, 1), more[0]]), torch.cat([faces[1].repeat(4, 1, 1, 1), more[1]])
    for name, share in {"face": 0.5, "eye": 0.22, "lips": 0.28}.items():
        learn(name, minutes * share, faces, apart)
        save(target)
