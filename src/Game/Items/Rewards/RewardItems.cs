namespace Game;

/// <summary>Shows what the player has just received. It is his already.</summary>
public sealed class RewardItems : RewardPanel
{
    const float Rest = 0.5f;

    /// <summary>Seconds before the first one appears, and from one to the next.</summary>
    public float startDelay = 0.5f, deltaDelay = 0.2f;

    public Button btnClaim = null!;
    public OnePrize alone = null!;

    /// <summary>For a single prize, for what money has bought, and for all else.</summary>
    public PrizePage one = null!, bought = null!, many = null!;

    /// <summary>Every page has them.</summary>
    public SceneObject ribbon = null!, buttons = null!;

    /// <summary>For prizes that may be rolled again.</summary>
    public Button btnSpin1 = null!, btnSpin10 = null!;
    public Label lbSpin1 = null!, lbSpin10 = null!, price1 = null!, price10 = null!;

    Action? closeActions, spin1, spin10;
    bool _canClose = true;

    /// <summary>Shown by the general popup when this one closes, with what runs when that one does. Only the last one waits.</summary>
    (ItemDataPost Data, Action? Closed)? waiting;

    public override bool CanClose => _canClose;

    public void Open(ItemDataPost data, Action? spin1, Action? spin10, bool isShuffle) => Open(data, null, spin1, spin10, isShuffle);

    /// <param name="close">Runs when the player has seen it.</param>
    public void Open(ItemDataPost data, Action? close) => Open(data, close, null, null, false);

    void Open(ItemDataPost data, Action? close, Action? spin1, Action? spin10, bool isShuffle)
    {
        if (IsOpened)
        {
            var replaced = waiting?.Closed;
            waiting = (data, close);
            replaced?.Invoke();
            return;
        }
        var group = Sorted(data.data, data.data.pu);
        closeActions = close;
        this.spin1 = spin1;
        this.spin10 = spin10;
        btnSpin1.Object.On = spin1 != null;
        btnSpin10.Object.On = spin10 != null;
        (lbSpin1.Text, lbSpin10.Text) = (Roll(1), Roll(10));
        Cancel(Free);
        Free();
        var news = PopupManager.Instance.TakePostscripts();
        if (data.descriptions == UtilityGame.NotificationRecieved) news = $"{news}\n{NextStep(group)}".Trim('\n');
        if (news == "") news = data.descriptions;
        var isAlone = group is { allItem.Count: 1, pu: 0 } && data.besides is not { Count: > 0 };
        var page = isAlone ? one : data.isBought ? bought : many;
        TurnTo(page);
        Show(data.title, news, group, data.isKeepParent, besides: data.besides);
        if (isAlone) alone.Show(group.allItem[0], data.title, news == UtilityGame.NotificationRecieved ? "" : news);
        page.sun?.Show(group.allItem);
        if (isShuffle) Shuffle();
    }

    /// <summary>What is of no use yet: heroes wait at the camp, companions at home, and sacks and boxes are opened in the bags.</summary>
    static string? NextStep(ItemGroup group)
    {
        if (Has(TypeResources.Hero)) return Localize.Text("hero_at_camp");
        if (Has(TypeResources.PetSupport)) return UtilityGame.NotificationBuyPetSupportSuccess;
        if (!Has(TypeResources.ChestItem)) return null;
        return Localize.Text("to_open", $"{Localize.Text("feature_accessories")} › {Bag.Others.Way}");

        bool Has(TypeResources type) => group.allItem.Exists(item => item.type == type);
    }

    void TurnTo(PrizePage page)
    {
        foreach (var other in (PrizePage[])[one, bought, many]) other.Object.On = other == page;
        (descriptions, items) = (page.descriptions, page.items);
        ribbon.Place = new(0, page.ribbonAt, 0);
        buttons.Place = new(0, page.buttonsAt, 0);
    }

    void Shuffle()
    {
        foreach (var icon in items.Icons) icon.Object.Index = RandNumber.Random(0, icon.Object.Parent!.Children.Count);
        items.itemsGrid.LayOut();
    }

    /// <summary>They appear one after the other. The window can't be closed before the last one.</summary>
    public void ShowEffect()
    {
        if (!IsOpened) return;
        Allow(false);
        After(items.Reveal(startDelay, deltaDelay) + Rest, Free, real: true);
    }

    void Free() => Allow(true);

    /// <summary>Lets the player go on, or makes him wait. The keys stand on the button either way.</summary>
    void Allow(bool on)
    {
        _canClose = btnClaim.On = btnSpin1.On = btnSpin10.On = on;
        Focus.GoTo(btnClaim);
    }

    public void Receive() => Close();

    public override void Close()
    {
        if (!IsOpened || !CanClose) return;
        base.Close();
        var (closed, next) = (closeActions, waiting);
        closeActions = null;
        waiting = null;
        closed?.Invoke();
        if (next is not { } request) return;
        if (request.Closed == null) this.PostEvent(EventID.ReceiveItemData, request.Data);
        else Menu.rewardItems?.Open(request.Data, request.Closed);
    }

    public void OnClickSpin1() => Again(spin1);
    public void OnClickSpin10() => Again(spin10);

    void Again(Action? spin)
    {
        Close();
        spin?.Invoke();
    }

    static string Roll(int times) => $"{Localize.Text("roll")} {times}";
}
