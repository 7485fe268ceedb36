namespace Game;

/// <summary>
/// The thief of a land has fallen: its lamps go on one after the other, the sun stands higher, and the gate to the next land opens.
/// It goes on by itself, and the player leaves whenever he likes.
/// </summary>
public sealed class LandEnd : BasePopup
{
    const float UntilFirst = 0.4f, UntilNext = 0.11f, UntilGate = 0.6f;
    const float Falls = 0.45f, Rises = 1.1f, Comes = 0.35f;

    /// <summary>By map id.</summary>
    public SceneObject[] lands = [];

    /// <summary>What stands at the end of the land; the sun rises behind it.</summary>
    public Picture end = null!;

    /// <summary>The sun with its rays, and the light of its hour by map id.</summary>
    public SceneObject sun = null!;
    public Picture disc = null!, rays = null!;
    public Colour[] hours = [];

    /// <summary>How far the sun comes up, and how high it stands in the first land. Each land brings it a finger higher.</summary>
    public float rise, lowest, finger;

    /// <summary>Lies over the land until all its lamps burn.</summary>
    public Picture night = null!;

    /// <summary>The light of the sun on the land: each land brings more of it.</summary>
    public Picture day = null!;

    public LandLamp[] lamps = [];

    /// <summary>The badge of the thief: it falls, and lies beside the hero, who takes its place.</summary>
    public Picture thief = null!;
    public SceneObject thiefLies = null!;
    public SkinPlayer hero = null!;
    public float heroSize;

    public LandGate gate = null!;
    public Label land = null!, words = null!;

    /// <summary>The stars of this land on the road that is played.</summary>
    public Picture star = null!;
    public Label stars = null!;

    Routine? course;
    int map;

    static MapLevelManager Campaign => MapLevelManager.Instance;

    public void Show(TypeLevelMap difficulty, int map)
    {
        this.map = map;
        land.Text = StageNames.Land(map);
        words.Text = Words(difficulty, map);
        star.Sprite = StageNames.StarOf(difficulty);
        stars.Text = $"{Campaign.GetMapStar(map, difficulty)}/{lamps.Length * MapLevelManager.MostStars}";
        for (var i = 0; i < lands.Length; i++) lands[i].On = i == map;
        for (var stage = 0; stage < lamps.Length; stage++) lamps[stage].Show(difficulty, map, stage);
        gate.Show();
        Darken();
        Open();
        hero.Dress();
        Restart(ref course, Brighten());
    }

    /// <summary>Harder roads have lines of their own, and so has the end of each road.</summary>
    public static string Words(TypeLevelMap difficulty, int map)
    {
        if (difficulty == TypeLevelMap.Normal) return Localize.Text($"land_free_{map}");
        if (map < Campaign.NumberMap - 1) return Localize.Text($"land_free_{difficulty}".ToLowerInvariant());
        return LandGate.Harder(difficulty) is { } next
            ? Localize.Text("road_free", UtilityGame.GetLocalizeTypeLevelMap(next))
            : Localize.Text("road_free_last");
    }

    /// <summary>All is as the thief had left it.</summary>
    void Darken()
    {
        foreach (var moved in (ReadOnlySpan<SceneObject>)[night.Object, day.Object, rays.Object, sun, thief.Object, hero.Object.Parent!]) Glide.Stop(moved);
        end.Sprite = $"end_{map + 1}";
        thief.Sprite = $"icon_boss{map + 1}_active";
        disc.Colour = hours[map];
        sun.Place = new(0, Height - rise, 0);
        (night.Alpha, day.Alpha, rays.Alpha) = (1, 0, 0);
        (thief.Object.Place, thief.Object.Turn, thief.Object.Scale) = (Vector3.Zero, Vector3.Zero, Vector3.One);
        hero.Object.Parent!.On = false;
    }

    float Height => lowest + map * finger;

    IEnumerator<Wait> Brighten()
    {
        yield return Wait.RealSeconds(UntilFirst);
        Glide.Fade(night, 0, lamps.Length * UntilNext + Rises).Ease(Curve.InOut);
        foreach (var lamp in lamps)
        {
            lamp.Burn();
            yield return Wait.RealSeconds(UntilNext);
        }
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.Unlock);
        Glide.Move(thief.Object, thiefLies.Place, Falls).Ease(Curve.In);
        Glide.Value(thief, 0, 1, Falls, Tumble);
        Glide.Move(sun, new(0, Height, 0), Rises);
        Glide.Fade(rays, 1, Rises);
        Glide.Fade(day, (map + 1f) / lands.Length, Rises);
        var place = hero.Object.Parent!;
        place.On = true;
        place.Scale = Vector3.Zero;
        Glide.Scale(place, heroSize, Comes).Ease(Curve.Over);
        yield return Wait.RealSeconds(UntilGate);
        // Not a routine of its own: it ends when the player leaves.
        for (var opening = gate.Open(); opening.MoveNext();) yield return opening.Current;
    }

    void Tumble(float share)
    {
        thief.Object.Turn = thiefLies.Turn * share;
        thief.Object.Scale = Vector3.Lerp(Vector3.One, thiefLies.Scale, share);
    }

    public override void Close(bool isImidiate = false)
    {
        course?.Stop();
        base.Close(isImidiate);
    }
}
