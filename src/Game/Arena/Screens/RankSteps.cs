namespace Game;

/// <summary>The ranks around the hero's own, and how far the next one is.</summary>
public sealed class RankSteps : Component
{
    const float Opens = 0.5f, Climbs = 0.7f;

    /// <summary>From the lowest up. Each link leads on from the lamp of its place.</summary>
    public Picture[] lamps = [];
    public Bar[] links = [];

    /// <summary>How large a lamp is, and how large the hero's own.</summary>
    public float size, ownSize;
    public SceneObject light = null!;
    public Label wins = null!;

    int first, own;

    static DataRankLadder Ranks => ObjectDataManager.Instance.rankladderData;

    /// <summary>The last win is seen to arrive if it is new.</summary>
    public void Show(DataLadder standing, bool hasWon)
    {
        var (reached, left) = Ranks.Climb(standing.rk, standing.wi);
        first = Math.Clamp(reached - lamps.Length / 2, 0, Ranks.listRankLadder.Count - lamps.Length);
        for (var place = 0; place < lamps.Length; place++) lamps[place].Sprite = ControlUILadderReward.SpriteOf(first + place);
        wins.Text = Ranks.WinsAfter(reached) is { } needed ? $"{left}/{needed}" : "";
        if (reached - first < links.Length) wins.Object.Place = wins.Object.Place with { X = links[reached - first].Object.Place.X };

        var now = Ranks.Way(standing.rk, standing.wi);
        var before = hasWon ? Ranks.Way(standing.rk, standing.wi - 1) : now;
        Look(before);
        if (before < now) Glide.Value(this, before, now, Climbs, Climb).Delay(Opens);
    }

    void Climb(float way)
    {
        var old = own;
        Look(way);
        if (own > old) Glide.Punch(lamps[own - first].Object, 0.4f, 0.4f);
    }

    void Look(float way)
    {
        own = (int)way;
        for (var place = 0; place < lamps.Length; place++)
        {
            var isOwn = first + place == own;
            lamps[place].Width = lamps[place].Height = isOwn ? ownSize : size;
            lamps[place].Colour = first + place <= own ? Colour.White : Tints.NotReached;
            if (isOwn) light.Place = lamps[place].Object.Place;
            if (place < links.Length) links[place].Value = way - first - place;
        }
    }
}
