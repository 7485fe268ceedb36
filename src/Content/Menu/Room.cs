namespace Content;

/// <summary>Makes room for windows beside the hero: signs and bars are hidden, and the hero steps aside.</summary>
sealed class Room : Component
{
    /// <summary>Where the hero stands without and with a window, and his size when he is alone.</summary>
    public const float Alone = -200, Beside = -440, Feet = -186, AloneSize = 2.3f;

    /// <summary>The same with the skills, which he shows with leaps and wide blows.</summary>
    const float Showing = -384, ShowingSize = 1.5f;

    const float BesideSize = 2.18f, Seconds = 0.25f, PixelsOfUnit = 80;

    public SceneObject home = null!, doors = null!;

    /// <summary>What stands around the hero while no window is open, and the lamp at the signs.</summary>
    public SceneObject yard = null!, lamp = null!;

    /// <summary>Outside of every screen: the keeper of a stall takes the hero's place.</summary>
    const float Gone = -1100;

    readonly List<Page> pages = [];
    float place = Alone;

    public void Enter(Page page) => pages.Add(page);
    public void Leave(Page page) => pages.Remove(page);

    /// <summary>A window that is on its way out needs no room any more.</summary>
    bool Has(Predicate<Page> kind)
    {
        foreach (var page in pages)
            if (page.Get<Reveal>() is not { Leaving: true } && kind(page)) return true;
        return false;
    }

    // Between two such windows the hero stays where he is. The keys find the signs as soon as they are back.
    [Order(-1)]
    protected override void OnFrameLate(float dt)
    {
        doors.On = !Has(static page => page.CoversDoors);
        var (goal, size) = Has(static page => page.IsStall) ? (Gone, BesideSize)
            : Has(static page => page.ShowsSkills) ? (Showing, ShowingSize)
            : Has(static _ => true) ? (Beside, BesideSize)
            : (Alone, AloneSize);
        if (goal == place) return;
        place = goal;
        Reveal.Switch(home, goal == Alone);
        Reveal.Switch(yard, goal == Alone);
        if (SceneMainMenu.Instance.mainMenuController.MyController is not { } hero) return;
        Glide.Move(hero.Object, hero.Object.Place with { X = place / PixelsOfUnit }, Seconds);
        Glide.Scale(hero.Object, size, Seconds);
    }
}

/// <summary>A window that leaves the left of the screen to the hero.</summary>
sealed class Page : Component
{
    /// <summary>The window has a keeper in the hero's place.</summary>
    public bool IsStall;

    /// <summary>The keeper's words cover the doors to gear, skills and shop.</summary>
    public bool CoversDoors;

    /// <summary>The hero shows what he can do.</summary>
    public bool ShowsSkills;

    protected override void OnShown() => Scenes.Find<Room>()?.Enter(this);
    protected override void OnHidden() => Scenes.Find<Room>()?.Leave(this);
}
