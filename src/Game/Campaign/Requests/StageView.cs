namespace Game;

/// <summary>A look at the stage: its land, the hero, and two who wait for him.</summary>
public sealed class StageView : Component
{
    const string Flyer = "flyer", Idle = "idle";
    const float FlyHeight = 46;

    /// <summary>Of what a figure can reach; larger ones are drawn smaller.</summary>
    const float Room = 510;

    /// <summary>By map id.</summary>
    public SceneObject[] lands = [];

    public SkinPlayer hero = null!;
    public Figure[] waiting = [];

    public void Show(int mapId, int stageId)
    {
        for (var land = 0; land < lands.Length; land++) lands[land].On = land == mapId;
        ShowHero();
        // The latest kinds are the ones to be curious about.
        var names = ObjectDataManager.Instance.listEnemiesName;
        var kinds = MapLevelManager.Instance.GetDataStageRaw(mapId, stageId).listEnemyId.Keys.Where(kind => kind < names.Count).OrderDescending().ToArray();
        for (var i = 0; i < waiting.Length; i++)
        {
            waiting[i].Object.On = i < kinds.Length;
            if (i < kinds.Length) Show(waiting[i], names[kinds[i]]);
        }
    }

    void ShowHero()
    {
        if (GameManager.Instance.currentDataPlayer is not { } slot) return;
        var figure = hero.Get<Figure>()!;
        hero.heroId = GameManager.Instance.selectedHeroId;
        figure.Art = $"Figures/hero{hero.heroId}";
        hero.UpdateInfoSkinNew2(slot.itemWeapon.level, slot.itemArmor.level, slot.activeSkinId >= 0, slot.activeSkinId, slot.weaponId, slot.armorId);
        figure.Play(0, Idle, loop: true);
    }

    static void Show(Figure figure, string name)
    {
        figure.Art = "Figures/" + name.ToLowerInvariant().Replace(' ', '_');
        figure.Restart();
        figure.Play(0, Idle, loop: true);
        figure.Object.Scale = new(Math.Min(1, Room / (figure.Rig?.Reach ?? Room)));
        figure.Object.Place = figure.Object.Place with { Y = figure.Rig?.Body == Flyer ? FlyHeight : 0 };
    }
}
