/*
 * Turns the winter wheel and shows the result. `OnClickSpin` gets a finished turn from
 * `WinterWheel.Turn`, then `Show` plays `Light` under `block` and tells the prize at the end.
 * `block` also sets the window's `isSpinning`, which keeps it from closing meanwhile.
 */
namespace Game;

/// <summary>The wheel of the Long Night: a light runs over twelve lamps, and the player wins the prize where it stops.</summary>
public sealed class TabSpin : BaseTabContent
{
    const float Rests = 1;

    public SpinWheel2 spin = null!;
    public ItemviewEndGameBase[] items = [];
    public Button btnRotate = null!;
    public Label txtCoin = null!, txtPrice = null!;
    public Suspense block = null!;
    public Sound? won;

    static ControlUIEventNoel Window => Menu.controlNoel!;

    public override void Init()
    {
        block.Holds = static isOn => Window.isSpinning = isOn;
        this.When(EventID.ChangeEventCoin, ShowCoins);
    }

    protected override void OnShown() => RefreshSpin();

    /// <summary>The prize was handed out before: the light only has to stop.</summary>
    protected override void OnHidden() => spin.Finish();

    public void RefreshSpin()
    {
        // `items` must stand in the wheel's slot order, as `Light` uses the same index for the
        // lamp and the prize.
        for (var slot = 0; slot < items.Length; slot++) items[slot].SetItem(WinterWheel.PrizeAt(slot), false, 0);
        ShowCoins();
        Focus.GoTo(btnRotate);
    }

    void ShowCoins()
    {
        var (coins, price) = (Ledger.GetResourceEventCoin, WinterWheel.Price.value);
        txtCoin.Text = $"{coins}";
        txtPrice.Text = $"{price}";
        // Also off during a turn, even when the coins would pay for another.
        btnRotate.On = coins >= price && !block.Object.On;
    }

    public void OnClickSpin()
    {
        if (block.Object.On) return;
        // Coins and room are checked before `Turn`, so a player without either gets no turn.
        if (Ledger.GetResourceEventCoin < WinterWheel.Price.value)
            PopupManager.Instance.OpenNotification(UtilityGame.NotiNotEnoughtPumkin);
        else if (BoardButtons.HasRoom() && WinterWheel.Turn() is { } turn) Show(turn);
    }

    void Show(WinterTurn turn)
    {
        // The callback refills the prizes and button before the message opens; a turn with an
        // apology shows that instead of the gift.
        block.Play(Light(turn.Slot), () =>
        {
            spin.Finish();
            RefreshSpin();
            if (turn.Apology == "") Gift.Tell(turn.Gift, "reward");
            else PopupManager.Instance.OpenNotification(turn.Apology);
        });
        // Comes after `Play`, so that the button's state takes the running turn into account.
        ShowCoins();
    }

    /// <summary>
    /// Waits for the light to stop, then for as long as the prize's punch lasts, so the message
    /// doesn't cover it.
    /// </summary>
    IEnumerator<Wait> Light(int slot)
    {
        spin.RotateIndex(slot);
        yield return Wait.Until(() => !spin.spinning);
        SoundManager.Instance.PlayAudioFile(won);
        Glide.Punch(items[slot].Object, 0.35f, Rests);
        yield return Wait.RealSeconds(Rests);
    }
}
