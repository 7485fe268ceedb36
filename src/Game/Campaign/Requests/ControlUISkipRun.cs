using static Game.TypeResourcesValue;

namespace Game;

/// <summary>Offers to begin a run where the last one has ended.</summary>
public abstract class ControlUISkipRun : AnimatorPanel
{
    const float Rise = 70, RiseTime = 0.5f, FadeTime = 0.25f;

    /// <summary>What the last run has brought, and what it costs to go on from its end.</summary>
    public Label txtGold = null!, txtEXP = null!, txtSkip = null!, txtStamina = null!, txtSubSoul = null!;

    /// <summary>Tickets that are left.</summary>
    public Label txtTickets = null!;

    public Button buttonGoOn = null!;

    public int soulRequire, staminaRequire, skipRequire;

    protected static DataPlayer Hero => Hub.currentDataPlayer!;

    protected void SetValueDialog(long vGold, long vExp, int soulRequire, int staminaRequire, int skipRequire)
    {
        this.soulRequire = soulRequire;
        this.staminaRequire = staminaRequire;
        this.skipRequire = skipRequire;
        buttonGoOn.Get<TapArea>()!.Costs = soulRequire > 0;
        (txtGold.Text, txtEXP.Text) = (UtilityGame.ConvertKMT(vGold), UtilityGame.ConvertKMT(vExp));
        // Without the minus it reads like a gift.
        txtStamina.Text = Currencies.Amount(TypeResourcesValue.Stamina, -staminaRequire);
        txtSubSoul.Text = soulRequire > 0 ? Currencies.Amount(TypeResourcesValue.Soul, -soulRequire) : "";
        txtSkip.Text = Currencies.Amount(TypeResourcesValue.Skip, -skipRequire);
        txtTickets.Text = UtilityGame.ConvertKMT(Ledger.GetResourceSkip);
    }

    public void OpenPanelShopSkip() => Menu.controlShop?.OpenPanelShopSkip();

    public void OnClickSkip()
    {
        if (!CanPay()) return;
        if (Hub.dataCreatePlayer!.Inventory.isFullMaterial)
            this.PostEvent(EventID.ShowFullSlotPopup, new FullSlotOutbound(SkipExecute, TypeResources.Materials));
        else SkipExecute();
    }

    /// <summary>If not, the player is told what is missing.</summary>
    bool CanPay()
    {
        var ledger = Ledger;
        if (!ledger.Has(Skip, skipRequire)) Menu.OpenNotificationLackResource(TypeTabShop.Skip, skipRequire);
        else if (!ledger.Has(Soul, soulRequire)) Menu.OpenNotificationLackResource(TypeTabShop.Soul, soulRequire);
        else if (!ledger.Has(Stamina, staminaRequire)) Menu.OpenNotificationLackResource(TypeTabShop.Stamina, staminaRequire);
        else return true;
        return false;
    }

    /// <summary>Pays and begins the run. False when it wasn't paid.</summary>
    protected abstract bool GoOn();

    void SkipExecute()
    {
        if (!CanPay() || !GoOn()) return;
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.SkipBattle);
        foreach (var price in (Label[])[txtStamina, txtSubSoul, txtSkip]) ShowClaim(price);
    }

    /// <summary>A copy of the price rises and fades.</summary>
    static void ShowClaim(Label price)
    {
        var copy = SceneObject.Make(price.Object, price.Object.Parent);
        Glide.Move(copy, copy.Place + new Vector3(0, Rise, 0), RiseTime).Then(copy.Destroy);
        Glide.Fade(copy.Get<Label>()!, 0, FadeTime).Delay(FadeTime);
    }
}
