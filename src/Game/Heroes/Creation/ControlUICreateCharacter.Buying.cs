using static Game.TypeResources;
using static Game.TypeResourcesValue;

namespace Game;

/// <summary>Heroes that the player doesn't own yet can be tried, and bought once their stage is won.</summary>
public partial class ControlUICreateCharacter
{
    /// <summary>A hero's id follows: the player has tried him.</summary>
    const string keyCheckTryHero = "TRYHERO";

    const string ShopSource = "shop_gem_";
    const float HintSeconds = 1.2f, ReadSeconds = 2, PaySeconds = 0.3f;

    Routine? hint, paying;

    /// <summary>Runs while the name that was drawn for a bought hero has only just come up.</summary>
    Routine? reading;

    /// <summary>In gems if the player can pay those, else in money, unless only gems buy him.</summary>
    public Button PriceAtHand =>
        (!purchaseCharacter.btnBuyIap.On || dataIap is { gem: > 0, isUnlocked: true } row && Ledger.GetResourceSoul >= row.gem
            ? purchaseCharacter.btnBuyGem : purchaseCharacter.btnBuyIap).Get<Button>()!;

    /// <summary>A fight with the hero; after it the player is back here.</summary>
    public void OnClickTry()
    {
        if (ipNamePlayer.Value != drawnName) DataSceneManager.Instance.typedName = ipNamePlayer.Value;
        ManagerHeroTryingMode.Try(heroId, SourceTryHero.CreateChar);
        Preferences.Set(keyCheckTryHero + heroId, UtilityGame.TRUE);
        SelectCharacterManager.Instance.loading.TurnOnLoading();
    }

    [Command("in the camp: tries the hero on offer for tickets, as his table says")]
    static void TryPrice() => Scenes.Find<ControlUICreateCharacter>()?.OnClickTryPrice();

    public void OnClickTryPrice()
    {
        if (dataIap is not { } row || !btnTry.On || paying is { IsDone: false }) return;
        txtPriceTry.Text = txtPriceTryEffect.Text = $"{row.tryPrice}";
        if (Ledger.CheckResource(row.TryPrice)) Restart(ref paying, Pay(row));
        else Ledger.Offers?.Invoke(row.TryPrice);
    }

    IEnumerator<Wait> Pay(PurchaseHeroData row)
    {
        animEffectTryPrice.Object.On = true;
        animEffectTryPrice.Play("Pay");
        yield return Wait.RealSeconds(PaySeconds);
        animEffectTryPrice.Object.On = false;
        row.Try(OnClickTry);
    }

    public void OnClickBuyIap() => dataIap?.Product?.Buy();

    public void OnClickBuyGem()
    {
        if (dataIap is not { } row) return;
        var price = new Item(Resources, (int)Soul, row.gem);
        if (!row.isUnlocked) ShowUnlock(row.TextUnlock);
        else Purchase.Ask(
            Localize.Text("hero_buy", ObjectDataManager.Instance.GetHero(row.heroId).Name, row.PriceGem),
            price,
            () =>
            {
                // He may have come for money while the question stood there.
                if (IsForSale(row.heroId)) Ledger.BuyItembyIngameMoneySuccess(row, price, ShopSource);
            });
    }

    void BuyCompleteHero(int heroId)
    {
        UpdateInfoCharacter();
        Restart(ref reading, ReadName());
    }

    /// <summary>Whoever only presses on doesn't send the new hero out under a name that he hasn't seen. Who points there means it.</summary>
    static IEnumerator<Wait> ReadName()
    {
        yield return Wait.Until(PopupManager.Instance.IsAllPopupClose);
        yield return Wait.RealSeconds(ReadSeconds);
    }

    void ShowUnlock(string text)
    {
        txtUnlock.Text = text;
        unlock.On = true;
        Restart(ref hint, DelayTime(HintSeconds));
    }

    IEnumerator<Wait> DelayTime(float waitTime)
    {
        yield return Wait.RealSeconds(waitTime);
        unlock.On = false;
    }

    void HideUnlock()
    {
        hint?.Stop();
        unlock.On = false;
    }
}
