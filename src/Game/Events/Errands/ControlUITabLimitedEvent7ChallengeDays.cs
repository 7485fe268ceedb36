/*
 * Shows the present errand with its progress and reward, and below it a shelf of goods for points.
 * ShowItem redraws all of it from Errands, which holds the rules and the progress; this page keeps
 * no copy of either. Buttons lead through a question to a step in Errands, and after the step
 * ShowItem runs again. Gifts from Claim and Buy both end in Tell, which redraws and announces
 * them. Init must come first, since the answers to questions read row and control.
 */
namespace Game;

/// <summary>The present errand, and a shelf with what points buy.</summary>
public sealed class ControlUITabLimitedEvent7ChallengeDays : Component, IControlLimitedEvent
{
    public Label points = null!, left = null!, task = null!, progressText = null!;
    public Bar progress = null!;
    public UIShowItemsData reward = null!;
    public ItemShop7ChallengeDays[] shop = [];
    public Grid grid = null!;

    /// <summary>What the player can do now: one of these is shown.</summary>
    public Button buttonAccept = null!, buttonClaim = null!, buttonGo = null!, buttonClose = null!;
    public Button buttonChange = null!, buttonCancel = null!;

    ControlUILimitedEvent control = null!;
    LiveEvent row = null!;

    static UserDataEvent7ChallengeDays Progress => Errands.Progress;

    public void Init(ControlUILimitedEvent control, LiveEvent row) => (this.control, this.row) = (control, row);

    HostWords Host => field ??= Object.Below<HostWords>(hidden: true)!;

    public void SetActive(bool isActive) => Object.On = isActive;

    public void ShowItem()
    {
        points.Text = Localize.Text("event_points", Progress.curPoint);
        GrowingList.Fill(ref shop, Errands.Shop, static (ware, pack) => ware.Show(pack));
        grid.LayOut();
        ShowErrand();
        Speak();
        // ShowErrand leaves at most one of these three on, so the focus falls on the action that
        // is due, or on closing when no errand is left.
        Focus.GoTo(Array.Find([buttonAccept, buttonClaim, buttonGo], static button => button.Object.On) ?? buttonClose);
    }

    /// <summary>
    /// Nothing here changes with time alone; ShowItem redraws after each step.
    /// </summary>
    public void Refresh() { }

    void ShowErrand()
    {
        var (errand, accepted, done) = (Errands.curMission, Progress.isAppceptedChallenge, Errands.IsDoneMission);
        var isThere = errand != null;
        // An errand moves from accept to go to claim. Claim needs no test for an errand, because
        // IsDoneMission already includes it.
        buttonAccept.Object.On = isThere && !accepted;
        buttonClaim.Object.On = done;
        buttonGo.Object.On = isThere && accepted && !done;
        buttonClose.Object.On = !isThere;
        // Swapping and giving up exclude each other: isChangedChallenge is set by a swap and also
        // by accepting. A finished errand can no longer be given up, only claimed.
        buttonChange.Object.On = isThere && !Progress.isChangedChallenge;
        buttonCancel.Object.On = isThere && Progress.isChangedChallenge && !done;
        progress.Object.On = reward.Object.On = isThere;
        left.Text = isThere ? Localize.Text("challenge_of_the_day", Errands.Left, errand!.pointReward) : "";
        task.Text = isThere ? errand!.errand.MissionDes() : Localize.Text("challenge_none_left");
        // Target and curReward both need a present errand, so the rest must not run without one.
        if (!isThere) return;
        // The cast keeps the fraction: 3 of 4 gives 0.75, where whole numbers would give 0.
        progress.Value = (float)Progress.valueReached / Errands.Target;
        progressText.Text = $"{Progress.valueReached}/{Errands.Target}";
        reward.GenerateItems(Errands.curReward.rewardItems);
    }

    void Speak()
    {
        if (Errands.curMission == null)
        {
            Host.Part();
            return;
        }
        // The icons are made by ShowErrand, so that must run before this. The last one gives the
        // host the name to speak of.
        var thing = reward.Icons.Last().txtName.Text;
        if (Errands.IsDoneMission) Host.Offer(thing);
        else if (Progress.isAppceptedChallenge) Host.Promise(thing);
        else Host.Greet();
    }

    public void Leave() => control.Close();
    public void Go() => Errands.curMission?.errand.Way?.Invoke();
    public void Accept() => Ask("sure_accept_mission", "challenge", Errands.Accept);
    public void Change() => Ask("sure_change_mission", "change", Errands.ChangeMission);
    /// <summary>
    /// Giving up uses the same step as going on after a claim: the errand counts towards the day,
    /// but brings no points and no reward.
    /// </summary>
    public void Cancel() => Ask("sure_cancel_mission", "cancel", Errands.NextMission);

    void Ask(string question, string pressed, Action step)
    {
        // Needs a present errand; ShowErrand hides the buttons for these questions when there is
        // none.
        BaseTracking.Instance.firebase.ButtonClick(ItemSources.Event7ChallengeDays, pressed, Errands.curMission!.id);
        PopupManager.Instance.OpenNotification(Localize.Text(question), () =>
        {
            // The event may have ended while the question was open.
            if (!row.IsHere) return;
            step();
            ShowItem();
        });
    }

    public void Claim() => Tell(Errands.Claim());

    /// <summary>
    /// Goods that the player owns in part, or that fit nobody, bring a warning first, and the
    /// question about the price follows it. Only one warning is shown, and ownership comes first.
    /// </summary>
    public void Buy(Event7ChallengeDaysShopPack pack)
    {
        if (Errands.IsSoldOut(pack) || Progress.curPoint < pack.pointExchange) return;
        var goods = pack.rewardItems.allItem;
        if (goods.Exists(Hub.IsOwned)) Doubt("you_already_have_item_in_pack");
        else if (goods.Exists(GameManager.FitsNobody)) Doubt("ask_buy_skin_without_hero");
        else Exchange(pack);

        void Doubt(string question) => PopupManager.Instance.OpenNotification(Localize.Text(question), () => Exchange(pack));
    }

    void Exchange(Event7ChallengeDaysShopPack pack)
    {
        var question = Localize.Text("sure_exchange_reward", pack.pointExchange);
        // The event is checked when the player answers, not when the question opens. Errands.Buy
        // then checks stock and points again, and null makes Tell do nothing.
        PopupManager.Instance.OpenNotification(question, () => Tell(row.IsHere ? Errands.Buy(pack) : null));
    }

    void Tell(ItemGroup? gift)
    {
        if (gift == null) return;
        ShowItem();
        this.PostEvent(EventID.UpdateNotiEvent);
        this.PostEvent(EventID.ReceiveItemData, new ItemDataPost(
            gift, control.title.Text, UtilityGame.NotificationRecieved, isShowSkinOfAllHero: true));
    }
}

/// <summary>Goods on the shelf, with their price in points.</summary>
public sealed class ItemShop7ChallengeDays : Component
{
    public ControlUITabLimitedEvent7ChallengeDays controlEvent = null!;
    public UIShowItemsData items = null!;
    public Label txtBuyQuantity = null!, txtPointExchange = null!;
    public SceneObject tick = null!, shine = null!;

    /// <summary>Numbers stay as large when the things are small.</summary>
    const float Amount = 15;

    /// <summary>The room for a number that stands beside its thing: on the smallest it would cover it.</summary>
    const float Beside = 48;

    Event7ChallengeDaysShopPack shopPack = null!;

    public void Show(Event7ChallengeDaysShopPack pack)
    {
        shopPack = pack;
        items.GenerateItems(pack.rewardItems);
        var count = pack.rewardItems.allItem.Count;
        // One thing is shown at full size, up to four at 0.52, more at 0.35. Only the smallest
        // size gets extra room for the numbers.
        var (scale, beside) = (count switch { 1 => 1, <= 4 => 0.52f, _ => 0.35f }, count > 4 ? Beside : 0);
        items.Object.Scale = new(scale);
        // Moves the goods left by half of that room, in scaled units: with five things 48 / 2 *
        // 0.35 = 8.4. This makes up for the numbers that stand on the right.
        items.Object.Place = items.Object.Place with { X = -beside / 2 * scale };
        items.itemsGrid.CellWidth = items.itemsGrid.CellHeight + beside;
        items.itemsGrid.LayOut();
        // Dividing by the scale cancels the shrinking of the parent: at 0.35 the size is about
        // 42.9, which shows as 15 again.
        foreach (var icon in items.Icons)
        {
            (icon.txtValue.Size, icon.txtValue.Height) = (Amount / scale, Amount / scale * 1.3f);
            // Half the width of the face reaches its edge, and the extra room puts the number
            // beyond it. Smaller packs take the place from the example item.
            if (beside > 0) icon.txtValue.Object.Place = new(icon.face.Get<Widget>()!.Width / 2 + beside, 0, 0);
            else icon.txtValue.Object.Place = items.exampleItem.txtValue.Object.Place;
        }
        txtBuyQuantity.Text = $"{Errands.Bought(pack)}/{pack.maxBuy}";
        txtPointExchange.Text = $"{pack.pointExchange}";
        tick.On = Errands.IsSoldOut(pack);
        // Shines only when the pack can be bought now: not sold out, and the points suffice.
        shine.On = !tick.On && Errands.Progress.curPoint >= pack.pointExchange;
    }

    public void ExChangeClick() => controlEvent.Buy(shopPack);
}
