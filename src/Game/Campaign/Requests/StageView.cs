namespace Game;

/// <summary>A look at the stage: its land, the hero, and two monsters that wait for him.</summary>
public sealed class StageView : Component
{
    const string Flyer = "flyer", Idle = "idle";
    const float FlyHeight = 46;

    /// <summary>The room for a monster, in pixels. Larger ones are drawn smaller, and those that reach farther than `RoomToFly` stay on the ground.</summary>
    const float RoomAbove = 228, RoomAcross = 360, RoomToFly = 350;

    /// <summary>From its feet to the edge of the picture. A longer monster steps forward.</summary>
    const float RoomBehind = 150;

    /// <summary>By map id.</summary>
    public SceneObject[] lands = [];

    public SkinPlayer hero = null!;
    public Figure[] waiting = [];

    public void Show(int mapId, int stageId)
    {
        for (var land = 0; land < lands.Length; land++) lands[land].On = land == mapId;
        ShowHero();
        var kinds = Curious(MapLevelManager.Instance.GetDataStageRaw(mapId, stageId));
        for (var i = 0; i < waiting.Length; i++)
        {
            waiting[i].Object.On = i < kinds.Length;
            if (i < kinds.Length) Show(waiting[i], kinds[i]);
        }
    }

    /// <summary>Pictures of the stage's newest kinds of monsters, the one with the longest reach first.</summary>
    string[] Curious(MapLevel stage)
    {
        var names = ObjectDataManager.Instance.listEnemiesName;
        var latest = stage.listEnemyId.Keys.Where(kind => kind < names.Count).OrderDescending().Take(waiting.Length);
        var art = latest.Select(kind => "Figures/" + names[kind].ToLowerInvariant().Replace(' ', '_'));
        return [.. art.OrderByDescending(art => Assets.Get<Rig>(art)?.Reach)];
    }

    void ShowHero()
    {
        hero.Dress();
        hero.Get<Figure>()!.Play(0, Idle, loop: true);
    }

    /// <summary>Lets the monster stand there and breathe, no larger than fits.</summary>
    public static void Show(Figure figure, string art)
    {
        figure.Art = art;
        figure.Restart();
        figure.Play(0, Idle, loop: true);
        if (figure.Rig is not { } rig) return;
        var (low, high) = rig.Drawing;
        var size = Math.Min(1, Math.Min(RoomAbove / high.Y, RoomAcross / (high.X - low.X)));
        figure.Object.Scale = new(size);
        var flies = rig.Body == Flyer && rig.Reach < RoomToFly;
        figure.Object.Place = new(
            Math.Min(0, RoomBehind + low.X * size), flies ? Math.Min(FlyHeight, RoomAbove - high.Y * size) : 0, figure.Object.Place.Z);
    }
}
