using static Content.Kit;

namespace Content;

/// <summary>The ladder's ranks as lamps, a chain from each to the next.</summary>
static class RankChain
{
    /// <param name="apart">The distance between two lamps.</param>
    public static SceneObject Build(out RankLamps ranks, int count, float apart, float size, float ownSize)
    {
        var light = Glow(0xffa23c, ownSize * 2, ownSize * 2, 0.5f);
        ranks = new() { size = size, ownSize = ownSize, light = light, lamps = new Picture[count], links = new Bar[count - 1] };
        var row = new SceneObject("Ranks", light);
        for (var place = 0; place < count - 1; place++)
            row.Add(Bar(out ranks.links[place], Fill.Gold, apart - size * 0.9f, 18).At(At(place + 0.5f), 0));
        for (var place = 0; place < count; place++) row.Add(Image(out ranks.lamps[place], "rank_0", size).At(At(place), 0));
        return row.With(ranks);

        float At(float place) => (place - (count - 1) / 2f) * apart;
    }
}
