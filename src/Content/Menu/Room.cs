namespace Content;

/// <summary>Makes room for the pages of the menu: signs and bars go, and the hero steps aside.</summary>
class Room : Component
{
    /// <summary>Where he stands, from the middle of the screen, and how large he is there.</summary>
    public const float Alone = -200, Beside = -440, Feet = -186, AloneSize = 2.3f;

    const float BesideSize = 2.18f, Seconds = 0.25f, PixelsOfUnit = 80;

    public SceneObject home = null!;

    int pages;
    bool aside;

    public void Enter() => pages++;
    public void Leave() => pages--;

    // Who turns from one page to the next leaves the hero where he is.
    protected override void OnFrameLate(float dt)
    {
        if (pages > 0 == aside) return;
        aside = !aside;
        home.On = !aside;
        if (SceneMainMenu.Instance.mainMenuController.MyController is not { } hero) return;
        Glide.Move(hero.Object, hero.Object.Place with { X = (aside ? Beside : Alone) / PixelsOfUnit }, Seconds);
        Glide.Scale(hero.Object, aside ? BesideSize : AloneSize, Seconds);
    }
}

/// <summary>A window that leaves the left of the screen to the hero.</summary>
class Page : Component
{
    protected override void OnShown() => Scenes.Find<Room>()?.Enter();
    protected override void OnHidden() => Scenes.Find<Room>()?.Leave();
}
