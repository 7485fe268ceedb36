using static Game.TypeResourcesValue;

namespace Game;

/// <summary>Offers to begin a survival run where the last one has ended.</summary>
public sealed class ControlUISkipSurvival : AnimatorPanel
{
    /// <summary>A ticket takes the hero past so many seconds.</summary>
    const float TicketTime = 600;

    const int Minute = 60;
    const float Rise = 70, RiseTime = 0.5f, FadeTime = 0.25f;

    /// <summary>What the last run had brought, and what it costs to go on.</summary>
    public Label txtGold = null!, txtTime = null!, txtEXP = null!, txtSkip = null!, txtStamina = null!, txtSubSoul = null!;

    public int soulRequire, staminaRequire, skipRequire;

    static ControlUIMainMenu Menu => SceneMainMenu.Instance.controlsUI;

    protected override void OnOpen()
    {
        var hero = GameManager.Instance.currentDataPlayer!;
        SetValueDialog(hero.skipTime, hero.skipGold, hero.skipExp, ObjectDataManager.Instance.survivalPlayCondition.staminaCost * (hero.turnSurvivalWasPlay + 1));
    }

    public void SetValueDialog(int timeOver, long vGold, long vExp, int staminaRequire)
    {
        this.staminaRequire = staminaRequire;
        skipRequire = (int)MathF.Ceiling(timeOver / TicketTime);
        txtTime.Text = $"{timeOver / Minute:00}:{timeOver % Minute:00}";
        (txtGold.Text, txtEXP.Text) = ($"+{UtilityGame.ConvertKMT(vGold)}", $"+{UtilityGame.ConvertKMT(vExp)}");
        txtStamina.Text = $"{UtilityGame.StaminaSymbol} -{staminaRequire}";
        txtSubSoul.Text = soulRequire > 0 ? $"{UtilityGame.SoulSymbol} -{soulRequire}" : "";
        txtSkip.Text = $"{UtilityGame.SkipSymbol} -{skipRequire}";
    }

    public void OnClickSkip()
    {
        if (!Has(Skip, skipRequire)) Menu.OpenNotificationLackResource(TypeTabShop.Skip);
        else if (!Has(Soul, soulRequire)) Menu.OpenNotificationLackResource(TypeTabShop.Soul);
        else if (!Has(Stamina, staminaRequire)) Menu.OpenNotificationLackResource(TypeTabShop.Stamina);
        else if (GameManager.Instance.dataCreatePlayer!.Inventory.isFullMaterial) this.PostEvent(EventID.ShowFullSlotPopup, new FullSlotOutbound(SkipExecute, TypeResources.Materials));
        else SkipExecute();
    }

    static bool Has(TypeResourcesValue currency, int amount) => ResourcesUtil.Instance.CheckResource(TypeResources.Resources, (int)currency, amount);

    void SkipExecute()
    {
        if (Menu.controlRequestServival is not { isClickedStart: false } request) return;
        foreach (var price in (Label[])[txtStamina, txtSubSoul, txtSkip]) ShowClaim(price);
        using (SaveGuard.Hold())
        {
            ResourcesUtil.Instance.SubResource(TypeResources.Resources, (int)Skip, skipRequire, ItemSources.SkipSurvival, "", save: true);
            request.PlaySkipGame();
        }
    }

    /// <summary>What is paid rises and fades.</summary>
    static void ShowClaim(Label price)
    {
        var copy = SceneObject.Make(price.Object, price.Object.Parent);
        Glide.Move(copy, copy.Place + new Vector3(0, Rise, 0), RiseTime).Then(copy.Destroy);
        Glide.Fade(copy.Get<Label>()!, 0, FadeTime).Delay(FadeTime);
    }
}
