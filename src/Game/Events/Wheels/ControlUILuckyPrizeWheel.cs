using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The window of a wheel. Its prizes are handed out before it turns.</summary>
public sealed partial class ControlUILuckyPrizeWheel : AnimatorPanel
{
    const float Rest = 0.7f, Jump = 0.35f, UntilSparks = 2;

    static readonly Curve Turning = new((0, 0), (0.08f, 0.05f), (0.45f, 0.72f), (0.75f, 0.955f), (1, 1));

    public static readonly SpinData
        spinOne = new(4, 5, Turning),
        spinTen = new(5, 8, Turning),
        spinReset = new(2, 2, Curve.InOut);

    public TypeLuckyPrize type;
    public SpinWheel spin = null!;

    /// <summary>Clockwise from the pointer.</summary>
    public ItemviewEndGameBase[] listItems = [];

    /// <summary>The parts that only one of the wheels has, by wheel.</summary>
    public List<SceneObject>[] looks = [];

    public Button btnOne = null!, btnTen = null!, btnReset = null!;
    public Picture[] sprCoin = [];
    public Label title = null!, lbCoin = null!, lbLuckyPoint = null!, lbReset = null!, lbTime = null!, lbMutil = null!;
    public SceneObject addCoin = null!;

    /// <summary>Covers the screen while the wheel turns: any key or press ends the wait.</summary>
    public SceneObject anyKey = null!;

    /// <summary>Shines on what was won.</summary>
    public SceneObject glory = null!;

    /// <summary>Sparks run around the wheel while ten turns go on.</summary>
    public SceneObject animaSpin = null!;

    /// <summary>Plays when gems have changed the prizes.</summary>
    public Motion animationEffectReset = null!;

    /// <summary>The sounds of its start and of its stop.</summary>
    public Sound? lever, won;

    LuckyWheel Wheel => new(type);
    FreeRefreshes Refreshes => new(type);
    static LuckyPrizeData Data => ObjectDataManager.Instance.luckyprizeData;

    public override bool CanClose => !IsSpinning;

    public bool IsSpinning
    {
        get;
        private set
        {
            field = anyKey.On = value;
            UpdateUIButtonCoin();
        }
    }

    /// <summary>Opens the wheel in place of the window that leads here.</summary>
    public static void Open(TypeLuckyPrize wheel)
    {
        if (Menu.controlLuckyPrizeWheel is not { IsSpinning: false } window) return;
        window.type = wheel;
        Navigator.OpenPopupAndCloseParent(LuckyPrizeWheel);
    }

    protected override void OnOpen()
    {
        foreach (var (wheel, look) in looks.Index())
            foreach (var piece in look) piece.On = wheel == (int)type;
        title.Text = Localize.Text(type == TypeLuckyPrize.Royal ? "royal_wheel_name" : "lucky_wheel_name");
        lbMutil.Text = $"{LuckyWheel.Price(isMulti: true)}";
        foreach (var coin in sprCoin) coin.Sprite = UtilityGame.GetSpriteNameResources((int)Wheel.Coin, 1);
        spin.StopSpin();
        glory.On = animaSpin.On = IsSpinning = false;
        UpdateResourceSpin();
        CheckTurnResetFree();
        Cancel(Tick);
        Every(0, 1, Tick);
        Focus.GoTo(btnOne);
    }

    void Tick()
    {
        if (!IsOpened) Cancel(Tick);
        else
        {
            CheckTurnResetFree();
            ShowTimeEvent();
        }
    }

    void UpdateUI()
    {
        lbCoin.Text = UtilityGame.ConvertKMT(Wheel.Coins);
        lbLuckyPoint.Text = Localize.Text("wheel_luck", Wheel.luckyPoint);
        UpdateUIButtonCoin();
        ShowExtra();
    }

    /// <summary>The coins of the lucky wheel are for sale, so its button stays on without any.</summary>
    void UpdateUIButtonCoin()
    {
        var isSold = type == TypeLuckyPrize.Peasant;
        addCoin.On = isSold || Hub.isTest;
        btnOne.On = !IsSpinning && (isSold || Wheel.Coins >= LuckyWheel.Price(isMulti: false));
        btnTen.On = !IsSpinning && (isSold || Wheel.Coins >= LuckyWheel.Price(isMulti: true));
        btnReset.On = !IsSpinning;
    }

    void UpdateResourceSpin()
    {
        for (var slot = 0; slot < listItems.Length; slot++) listItems[slot].SetItem(Wheel.PrizeAt(slot), false, 0);
        UpdateUI();
    }

    void CheckTurnResetFree()
    {
        var (left, wait) = (Refreshes.turnFreeReset, Refreshes.Wait);
        lbReset.Text = left > 0 ? Localize.Text("wheel_refresh_free", left) : Currencies.Amount(TypeResourcesValue.Soul, Data.refreshPrice);
        lbTime.Text = wait > TimeSpan.Zero ? TimeText.Left(wait) : "";
        btnReset.Get<TapArea>()!.Costs = left == 0;
    }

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

    public void OnClickBuyCoin()
    {
        if (IsSpinning) return;
        if (type == TypeLuckyPrize.Royal)
        {
            LuckyWheel.AddRoyalCoins();
            UpdateUI();
            return;
        }
        var (price, gems) = (Data.normalCoinPrice, Ledger.GetResourceSoul);
        var most = (int)Math.Clamp(gems / price, 1, int.MaxValue / price);
        PopupManager.Instance.OpenBuyTurnHaveAds(new(new(TypeResourcesValue.Soul, price), 1, most, LuckyWheel.AddCoins, Wheel.Source, UpdateUI));
    }

    public void OnClickDescriotion()
    {
        if (!IsSpinning) Navigator.OpenPopupAndKeepParent(DescriptionLuckyWheel);
    }

    public void OnClickPercent()
    {
        if (IsSpinning) return;
        Menu.controlUIPopupPercent?.OpenOver(window => window.Init(Wheel.Chances));
    }
}

/// <summary>The rules of the wheels, to read.</summary>
public sealed class ControlUIDescriptionLuckyWheel : AnimatorPanel;
