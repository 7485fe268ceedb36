/*
 * Shows spawn zones, attack ranges and beams as coloured lines from a pool of pictures. In each
 * late frame OnFrameLate sets drawn back to 0, Outline and ReachOf call Draw for each line, and
 * pictures left over are switched off. The pictures are made under this component's own object.
 */
namespace Content;

/// <summary>Draws lines over a fight, anew in each frame.</summary>
sealed class Reaches : Component
{
    const float Thick = 5, High = 6, Breast = 1;

    static readonly Colour Reach = Colour.Of(0xff4a4a, 0.8f), Beam = Colour.Of(0xffa02e, 0.9f), Zone = Colour.Of(0x7ed0ff, 0.8f);

    readonly List<Picture> lines = [];
    /// <summary>
    /// How many pictures of the pool this frame has used so far; also the index of the next one.
    /// </summary>
    int drawn;

    protected override void OnFrameLate(float dt)
    {
        drawn = 0;
        foreach (var zone in Scenes.FindAll<ManagerSpawnEnemyBase>()) Outline(zone);
        foreach (var monster in ManagerModeBase.Instance?.listEnemies ?? []) ReachOf(monster);
        // After a frame with 10 lines and one with 7, pictures 7 to 9 go off here. Draw switches
        // them on again when needed.
        for (var i = drawn; i < lines.Count; i++) lines[i].Object.On = false;
    }

    void Outline(ManagerSpawnEnemyBase zone)
    {
        var (left, right) = (zone.posGateLeft.ScenePlace.Flat(), zone.posGateRight.ScenePlace.Flat());
        var up = new Vector2(0, High);
        Draw(left, right, Zone);
        Draw(left, left + up, Zone);
        Draw(right, right + up, Zone);
        Draw(left + up, right + up, Zone);
    }

    /// <summary>A boss changes its ways at that distance. All others begin their present attack between two distances.</summary>
    void ReachOf(BaseCharacterController monster)
    {
        if (monster.Get<EnemyAIMain>() is { } ai)
        {
            // A boss gets a line from its body outwards, the others one between two distances.
            // With a range of 1 to 3 and the body at x 5, the lines run from 6 to 8 and from 4 to
            // 2.
            var reach = ai is RovingBossAI boss ? new(0, boss.deltaAttackRangeOrBite) : ai.rangeAIAttack;
            var body = monster.Object.ScenePlace.Flat() + new Vector2(0, Breast);
            foreach (var side in (ReadOnlySpan<int>)[-1, 1]) Draw(body + new Vector2(side * reach.X, 0), body + new Vector2(side * reach.Y, 0), Reach);
        }
        if (monster.Object.Below<DragonHoundEnemy>() is { } hound)
        {
            var (from, to) = (hound.fire.ScenePlace.Flat(), hound.target.ScenePlace.Flat());
            // Normalising a zero vector would give NaN, hence the test. The target gives only the
            // direction; the length is maxRay.
            if (from != to) Draw(from, from + Vector2.Normalize(to - from) * hound.maxRay, Beam);
        }
    }

    void Draw(Vector2 from, Vector2 to, Colour colour)
    {
        // The pool grows by one only when all its pictures are in use.
        if (drawn == lines.Count) lines.Add(Line());
        var (line, way) = (lines[drawn++], to - from);
        line.Object.On = true;
        line.Object.ScenePlace = new((from + to) / 2, 0);
        line.Object.Turn = new(0, 0, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI);
        // A picture is sized in hundredths of a world unit: a way of 3 units becomes 300 wide. It
        // is placed at the middle of the way and turned by the angle in degrees.
        line.Width = way.Length() * 100;
        line.Colour = colour;
    }

    Picture Line() => SceneObject.Make(
        new SceneObject("Line") { DrawLayer = DrawLayer.Front }.With(new Picture { Image = Image.White, Height = Thick, Order = 100 }),
        Object).Get<Picture>()!;
}
