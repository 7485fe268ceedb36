namespace Game;

/// <summary>The buttons below a board, for a turn and for a new board, and what the player has to pay them.</summary>
public sealed class BoardButtons : Component
{
    public Picture coin = null!;
    public Button more = null!;
    public Label coins = null!, textCountRotate = null!, textCountReset = null!;
    public ButtonGrayGacha btnRotate = null!, btnReset = null!;

    /// <summary>The text key of the question before a new board is paid.</summary>
    public string question = "";

    PrizeBoard board = null!;
    LiveEvent row = null!;
    Action<BoardTurn> turned = null!;
    Action renewed = null!;

    HostWords Host => field ??= Object.Below<HostWords>(hidden: true)!;

    public void Init(PrizeBoard board, LiveEvent row, Action<BoardTurn> turned, Action renewed)
    {
        (this.board, this.row, this.turned, this.renewed) = (board, row, turned, renewed);
        this.When(EventID.ChangeGrayGacha, ShowCoins);
    }

    void ShowCoins()
    {
        coins.Text = UtilityGame.ConvertKMT(Ledger.GetCountItemByIdItem(TypeResources.Resources, (int)board.Coin));
        coin.Sprite = UtilityGame.GetSpriteNameResources((int)board.Coin, 0);
        more.Object.On = board.Coin == TypeResourcesValue.CoinRed;
    }

    public void Show()
    {
        ShowCoins();
        btnRotate.Show(board.NextTurn, board.ForMoney(board.NextTurn), board.CanTurn && CanAsk(board.NextTurn));
        btnReset.Show(board.NextBoard, board.ForMoney(board.NextBoard), board.CanBeginAnew && CanAsk(board.NextBoard));
        textCountRotate.Text = $"{board.Progress.numberRoll}/{board.Turns.Count}";
        textCountReset.Text = $"{board.Progress.numberReset}/{board.MostNewBoards}";
        if (board.CanTurn || board.CheckResetByDefault) Host.Greet();
        else Host.Part();
        if (btnRotate.button.On) Focus.GoTo(btnRotate.button);
        else if (btnReset.button.On) Focus.GoTo(btnReset.button);
        else Object.Above<ControlUILimitedEvent>(hidden: true)!.LeadKeysAway();
    }

    public void OnClickRotate()
    {
        if (board.CanTurn && row.IsHere && CanPay(board.NextTurn) && HasRoom())
            ServerManager.Instance.CheckServer(this, () =>
            {
                if (row.IsHere && board.Turn() is { } turn) turned(turn);
            });
    }

    public void OnClickReset()
    {
        if (board.CanBeginAnew && row.IsHere && CanPay(board.NextBoard))
            Purchase.Ask(Localize.Text(question), board.NextBoard.price, () =>
            {
                if (row.IsHere && board.BeginAnew()) renewed();
            });
    }

    /// <summary>The button is off when the player lacks coins of the wheels, as nobody sells them here.</summary>
    static bool CanAsk(BoardPrice next) =>
        (TypeResourcesValue)next.price.id is not (TypeResourcesValue.CoinNormal or TypeResourcesValue.CoinVip) || Ledger.CheckResource(next.price);

    /// <summary>True when the player can pay. Else it opens the shop for what is missing, or the store for a price in money.</summary>
    bool CanPay(BoardPrice next)
    {
        if (board.ForMoney(next) is { } product) product.Buy();
        else if (Ledger.CheckResource(next.price)) return true;
        else if (next.price.id == (int)TypeResourcesValue.CoinRed) OnOpenShop();
        else PopupManager.Instance.OpenBuyItems(next.price.type, next.price.id, next.price.value);
        return false;
    }

    /// <summary>If a bag is full, the player is told which one.</summary>
    public static bool HasRoom()
    {
        var bags = Hub.dataCreatePlayer!.Inventory;
        if (!bags.isFullMaterial && !bags.isFullCard) return true;
        var full = bags.isFullMaterial ? TypeResources.Materials : TypeResources.Cards;
        Ledger.PostEvent(EventID.ShowFullSlotPopup, new FullSlotOutbound(null, full));
        return false;
    }

    public void OnOpenShop()
    {
        Menu.controlUIGrayGachaShop?.OpenOver(window => window.Init(board is FourteenEggs ? TypeShop.EventGrayGacha : TypeShop.EventSpecial));
    }
}

/// <summary>A button with a price.</summary>
public sealed class ButtonGrayGacha : Component
{
    public Picture costSprite = null!;
    public Label costLabel = null!;
    public Button button = null!;

    public void Show(BoardPrice next, Product? product, bool isOn)
    {
        var isFree = product == null && next.price.value == 0;
        costSprite.Object.On = product == null && !isFree;
        if (product == null) costSprite.Sprite = UtilityGame.GetSpriteNameResources(next.price.id, 0);
        costLabel.Text = product?.PriceText ?? (isFree ? UtilityGame.Free : $"{next.price.value}");
        button.On = isOn;
    }
}
