/*
 * Sells turns of one raid for Soul. Init sets the raid, the range and the callback, Inc and Dec
 * move the number within that range, and Buy pays, calls back and closes.
 */
using static Game.TypeResourcesValue;

namespace Game;

/// <summary>Sells turns of one raid in a window of their own.</summary>
public sealed class ControlUIBuyTurnRaid : AnimatorPanel
{
    public Label numberBuy = null!, price = null!;
    public Button btnBuy = null!;

    RaidTurns turns;
    int valueBuy = 1, minBuy = 1, maxBuy = 1;
    Action? onBuy;

    int PriceResource => valueBuy * RaidTurns.Price;

    /// <summary>
    /// Each opening counts anew what is still on sale, and the number falls back to its lowest.
    /// </summary>
    protected override void OnOpen() => Init(turns.Raid, onBuy);

    public void Init(int mapId, Action? onBuy)
    {
        turns = new(mapId);
        this.onBuy = onBuy;
        maxBuy = turns.ToBuy;
        // With 5 on sale the number starts at 1; with none, all three are 0 and Buy returns early.
        valueBuy = minBuy = Math.Min(maxBuy, 1);
        btnBuy.On = maxBuy > 0;
        Refresh();
    }

    public void Inc() => Choose(valueBuy + 1);
    public void Dec() => Choose(valueBuy - 1);

    void Choose(int value)
    {
        valueBuy = Math.Clamp(value, minBuy, maxBuy);
        Refresh();
    }

    void Refresh() => (numberBuy.Text, price.Text) = ($"{valueBuy}", Currencies.Amount(TypeResourcesValue.Soul, PriceResource));

    public void Buy()
    {
        if (!IsOpened || valueBuy < 1) return;
        // Checked before paying, so that a player short of Soul gets a notice and the window stays
        // open.
        if (!Ledger.Has(Soul, PriceResource))
        {
            SoundManager.Instance.PlayAudioSE(TypeSoundSE.Deined);
            Menu.OpenNotificationLackResource(TypeTabShop.Soul, PriceResource);
            return;
        }
        turns.Pay(valueBuy);
        onBuy?.Invoke();
        Close();
    }
}

/// <summary>Says what raids are.</summary>
public sealed class ControlUIRaid : AnimatorPanel;
