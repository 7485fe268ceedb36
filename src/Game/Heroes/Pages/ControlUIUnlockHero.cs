namespace Game;

/// <summary>A won stage has opened the way to a hero: who he is, and a fight to try him.</summary>
public sealed class ControlUIUnlockHero : BasePopup
{
    /// <summary>Shown with gear of this level.</summary>
    const int GearLevel = 20;

    public InfoCreateCharacter info = null!;
    public StatsCreateCharacter stats = null!;
    public ControlUISkillCharacter skills = null!;
    public SkinPlayer skinPlayer = null!;

    public Button btnTry = null!;
    public Label txtPrice = null!;

    /// <summary>Says that the camp takes gems for him.</summary>
    public Label txtCamp = null!;

    /// <summary>Shows the usual price while he is on sale.</summary>
    public SceneObject saleObj = null!;
    public Label txtSale = null!;

    public int heroId;

    PurchaseHeroData? dataIap;

    /// <summary>Closes when a hero was bought.</summary>
    protected override void OnCreated() => Hub.purchaseHeroFinish.Add(this, _ =>
    {
        if (IsOpen) Close();
    });

    /// <param name="then">Done once the window closes.</param>
    public void Open(int idHero, Action? then = null)
    {
        heroId = idHero;
        skinPlayer.Become(idHero);
        skinPlayer.UpdateInfoSkin(GearLevel, GearLevel, false, 0);
        info.ReloadNew(idHero);
        stats.Reload(idHero);
        skills.Init(idHero);
        dataIap = ObjectDataManager.Instance.inAppPurchaseHero.GetPurchaseHeroData(idHero);
        txtPrice.Text = dataIap?.PriceDola ?? "";
        txtCamp.Text = dataIap is { gem: > 0 } row ? Localize.Text("hero_waits", row.PriceGem) : "";
        txtSale.Text = dataIap?.PriceBeforeSalePrice ?? "";
        saleObj.On = txtSale.Text != "";
        Open(then);
        // It may come between the player and where he was going: the second half of a double press doesn't mean it.
        Focus.GoOnTo(btnTry);
    }

    public void OnClickBuyIap() => dataIap?.Product?.Buy();

    public void OnClickTry()
    {
        if (ManagerModeBase.Instance is not { isLockChange: false } battle) return;
        battle.isLockChange = true;
        battle.SaveDataPlayerInGamePlay();
        battle.controlUI?.TurnOnLoading();
        Close();
        ManagerHeroTryingMode.Try(heroId, SourceTryHero.Unlock);
    }
}
