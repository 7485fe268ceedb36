namespace Game;

/// <summary>Ranks in a row: the lamps of those that the hero has reached burn.</summary>
public sealed class RankLamps : Component
{
    /// <summary>From the lowest up. Each link leads on from the lamp of its place.</summary>
    public Picture[] lamps = [];
    public Bar[] links = [];

    /// <summary>How large a lamp is, and how large the hero's own.</summary>
    public float size, ownSize;
    public SceneObject light = null!;

    int first;

    /// <param name="first">The lowest rank.</param>
    public void Begin(int first)
    {
        this.first = first;
        for (var place = 0; place < lamps.Length; place++) lamps[place].Sprite = ControlUILadderReward.SpriteOf(first + place);
    }

    public Picture Of(int rank) => lamps[rank - first];

    /// <param name="way">The rank that is reached, and as a fraction how near the next one is.</param>
    public void Show(float way, int own)
    {
        for (var place = 0; place < lamps.Length; place++)
        {
            var isOwn = first + place == own;
            lamps[place].Width = lamps[place].Height = isOwn ? ownSize : size;
            lamps[place].Colour = first + place <= way ? Colour.White : Tints.NotReached;
            if (isOwn) light.Place = lamps[place].Object.Place;
            if (place < links.Length) links[place].Value = way - first - place;
        }
    }
}
