using static Content.Kit;

namespace Content;

/// <summary>The gate between two lands, and through it a look at the next one. Its place is its threshold.</summary>
static class LandGates
{
    const float Size = 0.82f, Opening = 124, Hinge = 62, ViewSize = 0.4f;

    public static SceneObject Build(out LandGate gate)
    {
        gate = new LandGate { views = [.. Enumerable.Range(0, StageScene.Lands).Select(View)] };
        gate.left = Pinned("gate_wing").At(-Hinge, 2);
        gate.right = Pinned("gate_wing").At(Hinge, 2);
        var view = new SceneObject("View", gate.views).With(new Panel { Width = Opening, Height = 176, Clips = true }).At(0, 90);
        var whole = new SceneObject("Gate", view, gate.left, gate.right, Pinned("land_gate")) { Scale = new(Size) };
        var (dark, shadow) = (Way("step_dark"), Glow(0x0e1638, 250, 60, 0.7f));
        gate.way = Way("step");
        gate.leads = new SceneObject("Way on", dark, gate.way, shadow, whole, Sign(gate).At(0, 222));
        gate.done = AllRoads().At(0, 126);
        return new SceneObject("Beyond", gate.leads, gate.done).With(gate);
    }

    /// <summary>There is no way on: the hero has walked all of them. Each road has its star.</summary>
    static SceneObject AllRoads() => new("All roads",
        Image("rays", 420),
        Image("medal", 208),
        Image(Difficulty.All[^1].Star, 92).At(0, 24),
        Sheet("plate", 192, 46, Row(2, [.. Difficulty.All.Select(static road => Image(road.Star, 32))])).At(0, -124));

    /// <summary>From the end of the land.</summary>
    static SceneObject Way(string stone)
    {
        const int stones = 12;
        const float first = -352, apart = 24, hill = 46;
        var way = new SceneObject(stone);
        for (var i = 0; i < stones; i++)
        {
            var left = 1 - (i + 1f) / stones;
            way.Add(Image(stone).At(first + i * apart, hill * left * left * (3 - 2 * left) - 2));
        }
        return way;
    }

    /// <summary>What stands at its end is in the middle.</summary>
    static SceneObject View(int land)
    {
        var view = CampaignMap.Land(land).At(0, -54);
        view.Scale = new(ViewSize);
        return view;
    }

    static SceneObject Pinned(string sprite)
    {
        var piece = Image(out var picture, sprite);
        picture.PinAsDrawn();
        return piece;
    }

    /// <summary>As on the map.</summary>
    static SceneObject Sign(LandGate gate)
    {
        const float width = 206, height = 74, room = width - 56;
        gate.closed = Image("lock", 36).At(12 - width / 2, height / 2 - 6);
        return Sheet("sign_wood", width, height,
            Below(-4,
                Text(out gate.land, "", TextStyle.Caption.Sized(23), width: room, height: 32),
                Text(out gate.road, "", TextStyle.Caption.Sized(17), width: room, height: 22)).At(-10, 2),
            gate.closed);
    }
}
