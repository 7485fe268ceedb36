/*
 * Carries a combine from the press on a price to the end of its showing. Ask puts the question,
 * Join checks the table again and has the pair settle everything in the ledger, and Show plays an
 * outcome that is already booked. The block, set in Show and lifted by Clear within EndCombine,
 * bars another join meanwhile.
 */
using static Game.TypeResources;

namespace Game;

public sealed partial class CombineAccessoryController
{
    const string Succeeds = "combine_success", Fails = "combine_fail";

    Joined joined = new(false, new());

    public void OnClickCombineBuyGold() => Ask(TypeResourcesValue.Gold);
    public void OnClickCombineBuyGem() => Ask(TypeResourcesValue.Soul);

    void Ask(TypeResourcesValue currency)
    {
        if (Pair is not { Lost: not null } pair) return;
        var price = pair.Price(currency);
        Purchase.Ask(Question(pair), price, () => Join(pair, price));
    }

    /// <summary>
    /// Pairs compare by value, the testers' extra share included, so a different choice made since
    /// the question calls the join off.
    /// </summary>
    void Join(JewelPair pair, Item price) => ServerManager.Instance.CheckServer(this, () =>
    {
        // The player may have changed something while the server was asked.
        if (!block.On && pair == Pair && AreThere() && pair.Join(price) is { } now) Show(now);
    });

    static string NameOf(ItemAccessories item) => Row(item).NameLocalize + (item.level > 0 ? $" +{item.level}" : "");

    bool AreThere() => IsOwned(item1) && IsSpare(item2) && (item3 == null || HasHelper);

    void Show(Joined now)
    {
        joined = now;
        this.PostEvent(EventID.ChangeAccessoryEquipped);
        block.On = true;
        Window?.isComining = true;
        txtHelper.Text = "";
        SoundManager.Instance.PlayAudioFile(audioJoin);
        anim.PlayUntilFree(joined.Works ? Succeeds : Fails, () => !block.On, EndCombine);
    }

    /// <summary>The jewel shows what it has become.</summary>
    public void ShowItemClaim()
    {
        // Needs item1, so it must come before EndCombine; the level already reflects the outcome.
        main.Init(item1!);
        worked.On = joined.Works;
        arrowCombine.On = txtStatBeforeCombine.Object.On = txtStatAfterCombine.Object.On = !joined.Works;
        txtSuccessRate.Text = joined.Works ? "" : Localize.Text("combine_failed");
        SoundManager.Instance.PlayAudioFile(joined.Works ? audioJoined : audioFailed);
    }

    public void EndCombine()
    {
        // Clear empties item1, so the grown jewel is kept first; joined outlives Clear and is read
        // again below.
        var grown = joined.Works ? item1 : null;
        Clear();
        Window?.RestKeys();
        if (grown != null) ShowWorked(grown);
        // Only a failure with card 1 can bring materials, and ReturnHalf has already booked them.
        if (joined.Returned.allItem.Count == 0) return;
        var title = Localize.Text("material_return");
        var found = new ItemDataPost(joined.Returned, title, UtilityGame.NotificationRecieved, isKeepParent: true);
        this.PostEvent(EventID.ReceiveItemData, found);
    }

    void ShowWorked(ItemAccessories grown)
    {
        // Clear has just refreshed a table without a jewel, which turned the hint on.
        hint.On = false;
        worked.On = true;
        popupClaim.Init(Row(grown), grown);
        popupClaim.ShowIcon();
        popupClaim.ShowCliam();
    }

    void HideWorked()
    {
        worked.On = false;
        popupClaim.HidePopup();
    }

    public void OnClickWear()
    {
        popupClaim.Wear();
        OnClickClaim();
    }

    public void OnClickClaim()
    {
        HideWorked();
        Refresh();
        Window?.RestKeys();
    }

    /// <summary>
    /// Needs a second jewel, which both callers check. At level 2, with rate 0.6 and a crystal of
    /// 0.2, the risk is added; at level 0 it isn't.
    /// </summary>
    static string Question(JewelPair pair) =>
        Localize.Text("combine_ask", NameOf(pair.Lost!), NameOf(pair.Grows)) + (pair.RisksLevel ? "\n" + Localize.Text("combine_risk") : "");
}
