using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The window of a wheel. Its prizes are handed out before it turns.</summary>
public sealed partial class ControlUILuckyPrizeWheel : AnimatorPanel
{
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
