/*
 * Shows the offers of `SwapTable` as a sorted list and, for one of them, its prices, its rewards
 * and the button that fits its state. `ShowItem` rebuilds the list and selects a swap; `Select`
 * sets `chosen`, which `Pick`, `Speak`, `Claim` and the price icons read. `Init` has to run before
 * that, since it stores the row and hooks up the icons. What the player lays down is kept in
 * `PickedThings`, and `Select` judges the swap by it again. `Claim` asks first, then `Swap` pays
 * and redraws the page.
 */
namespace Game;

/// <summary>The page of the swap table: the swaps side by side, and the chosen one with its prices.</summary>
public sealed class ControlTabLimitedEventExchange : Component, IControlLimitedEvent
{
    public EventExchangeElement[] offers = [];
    public Grid grid = null!;
    public ScrollArea scroll = null!;
    public UIShowItemsData prices = null!, rewards = null!;
    public Label left = null!;

    /// <summary>Shows the currency of a feast, while all prices are in it.</summary>
    public SceneObject lanternObj = null!;
    public Picture itemLatern = null!;
    public Label textLantern = null!;

    /// <summary>Lays down things to pay with, swaps, or closes the window. One of them is shown.</summary>
    public Button buttonPick = null!, buttonClaim = null!, buttonClose = null!;

    ControlUILimitedEvent control = null!;
    LiveEvent row = null!;
    EventExchangeData chosen = null!;

    public void Init(ControlUILimitedEvent control, LiveEvent row)
    {
        (this.control, this.row) = (control, row);
        // Reads `chosen` when an icon is filled, not now, so `Select` has to set it before it
        // generates the prices.
        prices.actionFill = (icon, place) => ((ItemViewEventExchange)icon).SetControl(chosen, place);
    }

    HostWords Host => field ??= Object.Below<HostWords>(hidden: true)!;

    public void SetActive(bool isActive) => Object.On = isActive;

    /// <summary>Swaps that are used up go to the end. The first that can be made is chosen.</summary>
    public void ShowItem()
    {
        // Has to come before `IsPaid` and `PlaceToFill` are read, as both count the things laid
        // down.
        PickedThings.Now.CheckNotHaveItem();
        // False sorts before true. Only used-up claims move a swap back: one that is done because
        // its reward is owned keeps its place by id.
        EventExchangeData[] sorted = [.. SwapTable.Offers.OrderBy(static offer => offer.Claimed >= offer.maxClaim).ThenBy(static offer => offer.id)];
        GrowingList.Fill(ref offers, sorted, static (view, offer) => view.GeneralReward(offer));
        grid.LayOut();
        ShowMoney();
        // `PlaceToFill >= 0` means that one price can take more, not that all can be met. The
        // fallback needs at least one offer.
        Select(Array.Find(sorted, static offer => !offer.IsDone && (offer.IsPaid || offer.PlaceToFill >= 0)) ?? sorted[0]);
        if (Array.TrueForAll(sorted, static offer => offer.IsDone)) Host.Part();
        else if (Array.Exists(sorted, static offer => offer.Claimed > 0)) Speak();
        else Host.Greet();
    }

    public void Refresh() => ShowMoney();

    void ShowMoney()
    {
        lanternObj.On = SwapTable.Money != null;
        if (SwapTable.Money is not { } money) return;
        var has = Ledger.GetCountItemByIdItem(money.type, money.id);
        itemLatern.Sprite = UtilityGame.GetSpriteNameResources(money.id, 1);
        textLantern.Text = UtilityGame.ConvertKMT(has);
    }

    public void Choose(EventExchangeData offer)
    {
        Select(offer);
        Speak();
    }

    void Speak()
    {
        // The name comes from the first reward icon, so `Select` has to fill the rewards before
        // this runs.
        var thing = rewards.Icons.First().txtName.Text;
        if (chosen.IsDone) Host.Remember(thing);
        else if (chosen.IsPaid || chosen.PlaceToFill >= 0) Host.Offer(thing);
        else Host.Promise(thing);
    }

    void Select(EventExchangeData offer)
    {
        chosen = offer;
        foreach (var other in offers)
        {
            other.frame.On = other.Object.On && other.offer == offer;
            if (other.frame.On) scroll.Show(other.Get<Widget>()!);
        }
        prices.GenerateItems(new() { allItem = offer.prices });
        rewards.GenerateItems(offer.rewardItems);
        // An owned reward ends a swap early: with 2 of 5 claims made it shows 0, not 3.
        left.Text = Localize.Text("ev_limited_sale_left", offer.IsDone ? 0 : offer.maxClaim - offer.Claimed);
        // Exactly one button stays on: claim when paid, pick when a price can still be filled,
        // close when the swap is done or out of reach.
        buttonClaim.Object.On = !offer.IsDone && offer.IsPaid;
        buttonPick.Object.On = !offer.IsDone && !offer.IsPaid && offer.PlaceToFill >= 0;
        buttonClose.Object.On = !buttonClaim.Object.On && !buttonPick.Object.On;
        Focus.GoTo(buttonClaim.Object.On ? buttonClaim : buttonPick.Object.On ? buttonPick : buttonClose);
    }

    public void Leave() => control.Close();
    public void PickFirst() => Pick(chosen.PlaceToFill);

    public void Pick(int place)
    {
        // `PickFirst` passes -1 when no price can take more.
        if (place < 0) return;
        // The callback below keeps this swap, so the things go to it even if another is chosen
        // meanwhile.
        var (offer, price) = (chosen, chosen.prices[place]);
        this.PostEvent(EventID.ChooseItem, new DataChooseItem
        {
            isKeepParent = true,
            numberChoose = price.value,
            items = Candidates(price),
            currentChoose = PickedThings.Now.CurrentChoose(offer.id, place),
            cannotChoose = PickedThings.Now.CurrentChoose(offer.id),
            actionChoose = things =>
            {
                // Stored before `Choose`, which counts what is laid down to set the icons and
                // buttons.
                PickedThings.Now.SetCurrentChoose(offer.id, place, things);
                Choose(offer);
            },
        });
    }

    static List<ItemAccessories> Candidates(Item price)
    {
        var ledger = Ledger;
        // Such a price holds the key of a type and rarity, not of one item, so anything that
        // matches both will do.
        if (price.type != TypeResources.RarityItem) return ledger.GetItemsByIdItem(price.type, price.id);
        var wanted = AccessoriesHelper.GetRarityItemData(price.id);
        return ledger.GetItemsByRarityItem(wanted.typeItem, wanted.rarity);
    }

    public void Claim()
    {
        var offer = chosen;
        if (!offer.IsDone && offer.IsPaid) PopupManager.Instance.OpenNotification(AskToSwap(offer.HighestLevel), () => Swap(offer));
    }

    void Swap(EventExchangeData offer)
    {
        // The event may have ended while the question was open.
        if (!row.IsHere) return;
        // `offer.Swap` checks picks and payment again and gives null when nothing was exchanged;
        // the page is redrawn either way.
        if (offer.Swap() is { } gift)
            this.PostEvent(EventID.ReceiveItemData, new ItemDataPost(
                gift, control.title.Text, UtilityGame.NotificationRecieved, isShowSkinOfAllHero: true));
        else PopupManager.Instance.OpenNotification(Localize.Text("you_dont_have_enough", Localize.Text("item_word")));
        ShowItem();
    }

    /// <summary>Warns the player before he gives away a thing that he has raised.</summary>
    static string AskToSwap(int level)
    {
        const int highest = 10;
        var question = Localize.Text("exchange_item_ask");
        // Level 0, also the result when nothing was laid down, gives the bare question; 7 adds a
        // warning with 7, and 10 or more one with the word for the maximum.
        return level < 1 ? question : $"{question}\n{Localize.Text("have_item_high", level < highest ? level : Localize.Text("max"))}";
    }
}
