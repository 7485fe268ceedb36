namespace Game;

/// <summary>How the wheel turns: for one prize, for ten, or to others.</summary>
public sealed partial class ControlUILuckyPrizeWheel
{
    const float Rest = 0.7f, Jump = 0.35f, UntilSparks = 2;

    static readonly Curve Turning = new((0, 0), (0.08f, 0.05f), (0.45f, 0.72f), (0.75f, 0.955f), (1, 1));

    public static readonly SpinData
        spinOne = new(4, 5, Turning),
        spinTen = new(5, 8, Turning),
        spinReset = new(2, 2, Curve.InOut);

    public void DrawOne() => Draw(isMulti: false);
    public void DrawTen() => Draw(isMulti: true);

    void Draw(bool isMulti)
    {
        var asked = type;
        if (IsSpinning) return;
        var full = Wheel.FullBag;
        if (full != TypeResources.None) this.PostEvent(EventID.ShowFullSlotPopup, new FullSlotOutbound(null, full));
        else if (Wheel.Coins < LuckyWheel.Price(isMulti)) OnClickBuyCoin();
        else ServerManager.Instance.CheckServer(this, () =>
        {
            // The player may have gone to the other wheel while the server was asked.
            if (type == asked) Turn(isMulti);
        });
    }

    void Turn(bool isMulti)
    {
        if (IsSpinning || Wheel.Turn(isMulti) is not { } turn) return;
        IsSpinning = true;
        SoundManager.Instance.PlayAudioFile(lever);
        lbCoin.Text = UtilityGame.ConvertKMT(Wheel.Coins);
        if (isMulti) After(UntilSparks, ShowSparks, real: true);
        spin.Rotate(turn.Slot, isMulti ? spinTen : spinOne, () =>
        {
            Cancel(ShowSparks);
            animaSpin.On = false;
            // The keys have left what costs so much. He may want ten more.
            if (isMulti && Wheel.Coins >= LuckyWheel.Price(isMulti)) Focus.GoTo(btnTen);
            Celebrate(turn);
        });
    }

    void ShowSparks() => animaSpin.On = true;

    /// <summary>Shows the prize, and a moment later the window with all prizes.</summary>
    void Celebrate(WheelTurn turn)
    {
        SoundManager.Instance.PlayAudioFile(won);
        glory.On = true;
        Glide.Punch(listItems[turn.Slot].Object, Jump, Rest);
        After(Rest, () => RewardResource(turn), real: true);
    }

    void RewardResource(WheelTurn turn)
    {
        glory.On = false;
        IsSpinning = false;
        UpdateResourceSpin();
        if (!IsOpened) return;
        if ((turn.Prizes.allItem.Count > 1 ? Menu.rewardTenItems : Menu.rewardOneItem) is not { } popup) return;
        popup.Open(new(turn.Prizes, title.Text, "", isKeepParent: true, isShowSkinOfAllHero: true),
            btnOne.On ? DrawOne : null, btnTen.On ? DrawTen : null, isShuffle: true);
        (popup.price1.Text, popup.price10.Text) = (Price(isMulti: false), Price(isMulti: true));
        popup.ShowEffect();
    }

    string Price(bool isMulti) => Currencies.Amount(Wheel.Coin, LuckyWheel.Price(isMulti));

    /// <summary>Ends the turn at once.</summary>
    public void Hurry() => spin.Finish();

    public void OnClickReset()
    {
        var isFree = Refreshes.turnFreeReset > 0;
        if (IsSpinning || !Wheel.Refresh()) return;
        if (!isFree) animationEffectReset.Play("Flash");
        BaseTracking.Instance.firebase.ButtonClick("Spin", "Refresh", (int)type);
        IsSpinning = true;
        spin.Rotate(RandNumber.Random(0, spin.maxSlot), spinReset, () =>
        {
            IsSpinning = false;
            UpdateResourceSpin();
        });
        // The prizes change while the wheel turns too fast to read them.
        After(spinReset.time / 2, UpdateResourceSpin, real: true);
        CheckTurnResetFree();
        // The next one costs gems.
        if (Refreshes.turnFreeReset == 0) Focus.GoTo(btnOne);
    }
}
