namespace Content;

/// <summary>Makes room for the pages of the menu: signs and bars go, and the hero steps aside.</summary>
class Room : Component
{
    /// <summary>Where he stands, from the middle of the screen, and how large he is.</summary>
    public const float Alone = -200, Beside = -440, Feet = -186, AloneSize = 2.3f;

    const float BesideSize = 2.18f, Seconds = 0.25f;

    public SceneObject home = null!;

    int pages;

    public void Enter() => Turn(pages++ == 0);
    public void Leave() => Turn(--pages == 0);

    void Turn(bool changed)
    {
        if (!changed || !Shown) return;
        home.On = pages == 0;
        if (SceneMainMenu.Instance.mainMenuController.MyController is not { } hero) return;
        var (place, size) = pages == 0 ? (Alone, AloneSize) : (Beside, BesideSize);
        Glide.Move(hero.Object, hero.Object.Place with { X = place / 80 }, Seconds);
        Glide.Scale(hero.Object, size, Seconds);
    }
}

/// <summary>A window that leaves the left of the screen to the hero.</summary>
class Page : Component
{
    protected override void OnShown() => Scenes.Find<Room>()?.Enter();
    protected override void OnHidden() => Scenes.Find<Room>()?.Leave();
}
