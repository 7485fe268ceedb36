namespace Game;

/// <summary>How far the hero has climbed.</summary>
public sealed partial class ControlUILadder
{
    const int SomeWins = 10, ManyWins = 40;

    /// <summary>From the lowest up. The links lead from each to the next.</summary>
    public Picture[] ranks = [];
    public SceneObject[] links = [];

    /// <summary>How large a rank is, and how large the hero's own.</summary>
    public float size, ownSize;
    public SceneObject light = null!;

    public Label myRank = null!, nextRank = null!, winsToNext = null!;
    public Bar progressRankup = null!;

    /// <summary>A rank that this season's wins have earned lights up at once; it is his when the season ends.</summary>
    void FillProgress()
    {
        var standing = group!.pdt;
        var (reached, wins) = Ranks.Climb(standing.rk, standing.wi);
        for (var rank = 0; rank < ranks.Length; rank++)
        {
            var isOwn = rank == MyRank;
            ranks[rank].Width = ranks[rank].Height = isOwn ? ownSize : size;
            ranks[rank].Colour = rank <= reached ? Colour.White : Tints.NotReached;
            if (isOwn) light.Place = ranks[rank].Object.Place;
            if (rank < links.Length) links[rank].On = rank < reached;
        }
        var needed = Ranks.WinsAfter(reached);
        myRank.Text = Ranks[reached].rankName;
        nextRank.Text = needed == null ? "" : Ranks[reached + 1].rankName;
        winsToNext.Text = needed == null ? $"{group.ldid.Count}" : $"{wins}/{needed}";
        progressRankup.Value = needed is { } all ? (float)wins / all : 1;
        ((Picture)progressRankup.Fill!).Sprite = standing.wi < SomeWins ? "fill_grey" : standing.wi < ManyWins ? "fill_blue" : "fill_gold";
    }
}
