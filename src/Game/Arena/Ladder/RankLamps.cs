namespace Game;

/// <summary>A row of ranks. The lamps of those that the hero has reached are lit.</summary>
public sealed class RankLamps : Component
{
    /// <summary>The lowest rank first. The link of each place leads to the next lamp.</summary>
    public Picture[] lamps = [];
    public Bar[] links = [];

    /// <summary>The size of a lamp, and that of the hero's own rank.</summary>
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

    /// <param name="way">The rank that is reached; its fraction is the way to the next one.</param>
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
