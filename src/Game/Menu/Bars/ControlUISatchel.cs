namespace Game;

/// <summary>All that there is to do beside the road, in one window.</summary>
public sealed class ControlUISatchel : AnimatorPanel
{
    public List<SatchelGroup> groups = [];

    /// <summary>The tile pressed last: the keys begin there next time.</summary>
    public SatchelTile? last;

    /// <summary>Says what the tile brings at which keys or mouse are.</summary>
    public Label about = null!;

    SatchelTile? told;

    /// <summary>Some offers go when something is bought. Their buttons in the bar hear of it first.</summary>
    protected override void OnCreated() => this.When(EventID.SpendMoney, () => After(0, Fill, real: true));

    void Fill()
    {
        var buttons = Menu.controlPanelRight.buttons;
        foreach (var group in groups) group.Fill(buttons);
    }

    protected override void OnOpen()
    {
        Fill();
        if (last is { Shown: true }) Focus.GoTo(last.Get<Button>()!);
        Tell(null);
    }

    protected override void OnFrameLate(float dt)
    {
        var tile = Controls.ByTouch ? null : Focus.Leading?.Target?.Get<SatchelTile>();
        if (tile != told) Tell(tile);
    }

    void Tell(SatchelTile? tile)
    {
        told = tile;
        about.Text = tile?.About ?? "";
    }
}

/// <summary>Tiles of one kind. A group without any is hidden.</summary>
public sealed class SatchelGroup : Component
{
    public Widget cells = null!;
    public Grid grid = null!;
    public List<SatchelTile> tiles = [];

    public void Fill(Dictionary<TypeWindowInMainMenu, ButtonWithNotification> buttons)
    {
        var shown = 0;
        foreach (var tile in tiles)
            if (tile.Follow(buttons.GetValueOrDefault(tile.window))) shown++;
        Object.On = shown > 0;
        cells.Height = (shown + grid.PerLine - 1) / grid.PerLine * grid.CellHeight;
        grid.LayOut();
    }
}

/// <summary>Shows and does what a button of the right bar does.</summary>
public sealed class SatchelTile : Component
{
    public TypeWindowInMainMenu window;

    /// <summary>The key of what the player gets there.</summary>
    public string about = "";

    public SceneObject dot = null!;
    public Label time = null!;
    public Picture icon = null!;

    ButtonWithNotification? followed;

    public bool Follow(ButtonWithNotification? button)
    {
        followed = button;
        if (button?.icon is { } worn) icon.Sprite = worn.Sprite;
        return Object.On = button is { Object.On: true };
    }

    /// <summary>What waits there unseen comes first.</summary>
    public string About => window switch
    {
        TypeWindowInMainMenu.PetSupport when Hub is { currentDataPlayer.activePetSupportId: 0, dataCreatePlayer.ownedPetSupport.Count: > 0 and var friends } =>
            Localize.Text("companions_at_home", friends),
        TypeWindowInMainMenu.Accessories when Ledger.GetItems(TypeResources.ChestItem).Sum(static box => box.count) is > 0 and var boxes =>
            Localize.Text("parcels_unopened", boxes, Bag.Others.Way),
        TypeWindowInMainMenu.Accessories when Keys is > 0 and var keys => Localize.Text("keys_unused", keys),
        // A member's hero fights alone anyway.
        TypeWindowInMainMenu.AdsRewardMain when Hub.isActiveAutoMode => Localize.Text("postcard_brings"),
        _ => Localize.Text(about),
    };

    /// <summary>For the chests behind that sign: the one of winter stands elsewhere.</summary>
    static int Keys => Ledger.GetItems(TypeResources.KeyItem).Sum(static key => key.idItem == CrateData.Christmas ? 0 : key.count);

    public void Press()
    {
        Object.Above<ControlUISatchel>()!.last = this;
        followed?.OnClickButton();
    }

    protected override void OnFrameLate(float dt)
    {
        dot.On = followed is { notification.On: true };
        if (followed is ButtonWithNotificationAndTime timed) time.Text = timed.timeRemainingText.Text;
    }
}
