# python3 learn.py SQUARES LEARNT.json MINUTES [all]: learns to tell faces from anything else by the edges in and round a square.
# README.md tells where the squares come from.
import base64
import json
import sys
import time

import numpy as np
import torch
from torch import nn

squares, target, minutes = sys.argv[1], sys.argv[2], float(sys.argv[3])
EDGES = 600
# edges go up to 0.4; squares keep them as bytes
MOST_EDGE = 0.4
VALUES = 24
# so many of the faces may be lost at the first glance
LOST = 0.02
torch.set_num_threads(2)
torch.manual_seed(1)

data = np.fromfile(squares, dtype=np.uint8).reshape(-1, 4 + EDGES)
photo = data[:, 2:4].copy().view("<u2")[:, 0]
is_face = torch.from_numpy((data[:, 0] == 1).astype(np.float32))
edges = torch.from_numpy(data[:, 4:])
# one photo in seven tells how well it goes, unless all are to be learnt from
tells = torch.from_numpy(photo % 7 == 0)
learns = tells | True if "all" in sys.argv else ~tells
faces = torch.nonzero(learns & (is_face > 0.5))[:, 0]
others = torch.nonzero(learns & (is_face < 0.5))[:, 0]
print(f"{len(faces)} squares on faces, {len(others)} others")


def some(count):
    """As many others as come to each face are the rule in photos, so they are the larger part."""
    chosen = torch.cat([faces[torch.randint(len(faces), (count,))], others[torch.randint(len(others), (3 * count,))]])
    # a photo may be softer or harder than those that were learnt from
    return edges[chosen].float() / 255 * (0.85 + 0.3 * torch.rand(4 * count, 1)), is_face[chosen]


def all_of(network):
    with torch.no_grad():
        return torch.cat([network(part.float() / 255)[:, 0] for part in edges.split(20000)])


def report(name, likeness):
    told = likeness[tells & (is_face > 0.5)]
    rest = likeness[tells & (is_face < 0.5)].sort(descending=True)[0]
    shares = [f"{(told > rest[int(len(rest) * part)]).float().mean():.3f}" for part in (0.001, 0.003, 0.01, 0.03)]
    print(f"{name}: with 1, 3, 10 and 30 in 1000 others mistaken, {', '.join(shares)} of the faces are found", flush=True)


def learnt(network, minutes):
    change = torch.optim.AdamW(network.parameters(), lr=2e-3, weight_decay=0.05)
    begin = told = time.time()
    while (done := (time.time() - begin) / 60 / minutes) < 1:
        for group in change.param_groups:
            group["lr"] = 2e-3 * max(0.02, 1 - done)
        seen, wanted = some(128)
        loss = nn.functional.binary_cross_entropy_with_logits(network(seen)[:, 0], wanted * 0.98 + 0.01)
        change.zero_grad()
        loss.backward()
        change.step()
        if time.time() - told > 30:
            told = time.time()
            network.eval()
            report(f"{done:.0%}", all_of(network))
            network.train()
    network.eval()
    return network


glance = learnt(nn.Sequential(nn.Linear(EDGES, 1)), minutes / 8)
first = all_of(glance)
report("at a glance", first)
least = float(first[is_face > 0.5].quantile(LOST))
print(f"looked at closer: {(first[is_face < 0.5] > least).float().mean():.3f} of the others")

network = learnt(
    nn.Sequential(nn.Dropout(0.1), nn.Linear(EDGES, VALUES), nn.ReLU(), nn.Dropout(0.2), nn.Linear(VALUES, 1)),
    minutes,
)
report("in the end", all_of(network))


def as_bytes(weights):
    """Those of all values for an edge side by side, each as its part of the value's largest one."""
    scales = np.abs(weights).max(1) / 127
    whole = np.round(weights / scales[:, None]).astype(np.int8)
    return {"scales": rounded(scales / MOST_EDGE), "weights": base64.b64encode(whole.T.tobytes()).decode()}


def rounded(values):
    return [float(f"{value:.4g}") for value in values]


def numbers(tensor):
    return tensor.detach().numpy()


file = {
    "glance": {"starts": rounded(numbers(glance[0].bias) - least), **as_bytes(numbers(glance[0].weight))},
    "values": {"starts": rounded(numbers(network[1].bias)), **as_bytes(numbers(network[1].weight))},
    "says": rounded(numbers(network[4].weight)[0]),
    "start": rounded(numbers(network[4].bias))[0],
}
with open(target, "w") as out:
    json.dump(file, out)
