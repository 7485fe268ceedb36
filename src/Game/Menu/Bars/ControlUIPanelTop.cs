using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>What the player has, and the way to more of it.</summary>
public sealed partial class ControlUIPanelTop : Component
{
    public Label txtCoin = null!, txtGem = null!, txtStamina = null!;
    public Label? txtSkip;

    /// <summary>How long the next point of stamina takes.</summary>
    public SceneObject panelCDStamina = null!;
    public Label txtTimeCDStamina = null!;
    public bool isOpenPanelStamina;

    bool changed;

    /// <summary>While a draw runs the numbers stay: its prize is paid already, but shall be seen in the draw first.</summary>
    static bool IsDrawing => Scenes.Find<Suspense>() != null || Scenes.Find<SpinWheel>() is { spinning: true };

    protected override void OnCreated()
    {
        foreach (var purse in (EventID[])[EventID.ChangeGold, EventID.ChangeSoul, EventID.ChangeStamina, EventID.ChangeSkip])
            this.When(purse, () => changed = true);
    }

    // A bar that is made with its window hasn't heard of earlier changes.
    protected override void OnShown() => Show();

    protected override void OnFrameLate(float dt)
    {
        if (changed && !IsDrawing) Show();
    }

    void Show()
    {
        changed = false;
        SetValueGold(Ledger.GetResourceGold);
        SetValueGem(Ledger.GetResourceSoul);
        SetValueStamina(Ledger.GetResourceStamina);
        SetValueSkip(Ledger.GetResourceSkip);
    }

    public void SetValueGold(long coin) => txtCoin.Text = UtilityGame.ConvertKMT(coin);
    public void SetValueGem(long gem) => txtGem.Text = UtilityGame.ConvertKMT(gem);
    public void SetValueSkip(long skip) => txtSkip?.Text = UtilityGame.ConvertKMT(skip);
    public void SetValueStamina(long stamina) => txtStamina.Text = $"{UtilityGame.ConvertKMT(stamina)}/{UtilityGame.MAX_STAMINA}";

    public void OpenCoolDownStamina(bool value) => panelCDStamina.On = isOpenPanelStamina = value;

    public void SetTimeCoolDownStamina(int minute, int second)
    {
        if (!isOpenPanelStamina) OpenCoolDownStamina(true);
        txtTimeCDStamina.Text = $"{minute:00}:{second:00}";
    }

    public void OpenPanelShopGem() => Buy("AddGem", 1, static () => Menu.controlShop?.OpenPanelShopGem());
    public void OpenPanelShopStamina() => Buy("AddStamina", 3, static () => Menu.controlShop?.OpenPanelShopStamina());
    public void OpenPanelShopSkip() => Buy("AddSkip", 2, static () => Menu.controlShop?.OpenPanelShopSkip());
    public void OpenPanelShopPackage() => Buy("AddGold", 0, static () => Menu.controlShop?.OpenPanelShopPackage());

    static void Buy(string button, int id, Action open)
    {
        open();
        BaseTracking.Instance.firebase.MenuClick(button, id);
    }

    public void SettingOnClick() => Navigator.OpenPopupAndKeepParent(Setting);
    public void BackOnClick() => Navigator.BackGlobalWindow();
}
