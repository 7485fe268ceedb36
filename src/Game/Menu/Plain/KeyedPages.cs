namespace Game;

/// <summary>A page that opens when its key is chosen. Only the plain menu has it.</summary>
public sealed class PanelInMainMenuSelect : SelectBase
{
    const string Enable = "enable";

    public Motion? anima;
    public SceneObject? window, bg;

    protected override void OnStarted() => InitSelect(UiMainMenuController.Instance.controller);

    public override void Normal() => UnSelect();
    public override void Select() => Show(true);
    public override void UnSelect() => Show(false);

    void Show(bool on)
    {
        anima?.Set(Enable, on);
        window?.On = on;
        bg?.On = on;
    }
}

/// <summary>The button of such a page. Only the plain menu has it.</summary>
public sealed class TabBottonMainMenu : SelectBase
{
    public SceneObject outLineButton = null!;

    protected override void OnStarted() => InitSelect(UiMainMenuController.Instance.controller);

    public override void Normal() => UnSelect();
    public override void Select() => outLineButton.On = true;
    public override void UnSelect() => outLineButton.On = false;
}

/// <summary>What the player has, above such pages. Only the plain menu has it.</summary>
public sealed class TabTopMainMenu : Component
{
    public Label gold = null!, gem = null!, skip = null!, stamina = null!;

    protected override void OnCreated() => UiMainMenuController.Instance.RegisterUpdateData(UpdateUI);

    protected override void OnStarted() => UpdateUI();

    void UpdateUI()
    {
        var purse = Ledger;
        gold.Text = UtilityGame.ConvertKMT(purse.GetResourceGold);
        gem.Text = UtilityGame.ConvertKMT(purse.GetResourceSoul);
        skip.Text = UtilityGame.ConvertKMT(purse.GetResourceSkip);
        stamina.Text = $"{purse.GetResourceStamina}/{UtilityGame.MAX_STAMINA}";
    }
}
