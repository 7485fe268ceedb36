/*
 * Crafts jewels from fragments and opens chest items, starting from the thing that the window
 * shows. Fragments of one jewel are exchanged at once; fragments of a rarity and chests go through
 * CheckServer first, so their clicks copy what they need before they wait. IsFull stops a path
 * when a bag has no room. Craft does the exchange for both kinds of fragments, and success runs
 * through Done, which closes the window and posts that the bags have changed.
 */
using static Game.TypeResources;

namespace Game;

/// <summary>Things that become others: fragments make jewels, and chest items hold something.</summary>
public sealed partial class PopupInventoryController
{
    const int Percent = 100;

    public Button btnCraft = null!, btnOpenCheat = null!;

    static AccessoriesData Tables => ObjectDataManager.Instance.accessoriesData;

    /// <summary>
    /// Needed takes anything but FragmentAccessory for a rarity fragment, so it is read only once
    /// the craft button is known to be on.
    /// </summary>
    void ShowOpening(bool known)
    {
        btnCraft.Object.On = known && typeResource is FragmentAccessory or FragmentRarityAccessory;
        btnOpenCheat.Object.On = known && typeResource == ChestItem;
        // As at the smith's: a press still tells what is missing.
        if (btnCraft.Object.On) btnCraft.Picture!.Colour = Ledger.CheckResource(typeResource, idItem, Needed) ? Colour.White : Tints.NotReached;
    }

    /// <summary>So many fragments make a jewel.</summary>
    int Needed => typeResource == FragmentAccessory
        ? AccessoriesHelper.GetFragmentAccessoryData(idItem).fragmentNeed
        : AccessoriesHelper.GetFragmentRarityData(idItem).fragmentNeed;

    public void OnClickCraftFragment()
    {
        // Copied first, because IsFull may close the window and the server's answer may come when
        // it shows another thing.
        var (kind, id) = (typeResource, idItem);
        if (IsFull(Accessory)) return;
        if (kind == FragmentAccessory) CraftFragmentAccessory(id);
        else ServerManager.Instance.CheckServer(this, () => CraftFragmentAccessoryRandom(id));
    }

    void CraftFragmentAccessory(int id)
    {
        var row = AccessoriesHelper.GetFragmentAccessoryData(id);
        if (Craft(new(FragmentAccessory, id, row.fragmentNeed), row.idAccessory))
            PopupManager.Instance.OpenNotification(Localize.Text("you_receive", NameOf(row.idAccessory)));
    }

    void CraftFragmentAccessoryRandom(int id)
    {
        // The bag may have filled up while the server was asked.
        if (IsFull(Accessory)) return;
        var roll = RandNumber.Random(0, Percent);
        // The fragment's id is itself the rarity's number. The first row of that rarity whose
        // fragmentRate is above the roll wins, so table order counts: with rates of 30 and then
        // 100, a roll of 29 gives the first and 30 the second. Without a match the id is -1, and
        // Craft has to refuse it.
        var made = Tables.listAccessoriesData.Find(row => row.rarity == (RarityType)id && row.fragmentRate > roll)?.id ?? -1;
        if (!Craft(new(FragmentRarityAccessory, id, AccessoriesHelper.GetFragmentRarityData(id).fragmentNeed), made)) return;
        SaveCloudManager.Instance.AutoBackupData();
        Tell(new() { allItem = [new(Accessory, made, 1)] }, Localize.Text("you_receive", NameOf(made)));
    }

    static string NameOf(int accessory) => AccessoriesHelper.GetAccessoryData(accessory).NameLocalize;

    /// <summary>Takes no fragments where nothing can be made of them.</summary>
    bool Craft(Item fragments, int accessory)
    {
        // A need of 0 or less is refused too, or the jewel would cost nothing.
        var isMade = fragments.value > 0 && AccessoriesHelper.IsKnown(Accessory, accessory);
        if (!isMade)
        {
            PopupManager.Instance.OpenNotification(Localize.Text("not_available_yet"));
            return false;
        }
        var crafted = Smith.MakeOfFragments(fragments, accessory);
        if (crafted) Done();
        else PopupManager.Instance.OpenNotification(Localize.Text("you_dont_have_enough", Localize.Text("fragment_word")));
        return crafted;
    }

    public void OnClickOpenChest()
    {
        var (id, count) = (idItem, val);
        ServerManager.Instance.CheckServer(this, () => OpenChestItems(id, count));
    }

    void OpenChestItems(int id, int count)
    {
        // Any stops at the first full kind, so the player is sent to one bag only, and no chest is
        // opened.
        if (ChestItems.NeedRoom(id).Any(IsFull)) return;
        if (ChestItems.HoldsNothing(id)) PopupManager.Instance.OpenNotification(Localize.Text("not_available_yet"));
        else if (ChestItems.Open(id, count) is { } found)
        {
            Done();
            Tell(found, Localize.Text("reward"));
        }
    }

    /// <summary>Tells the player if it is.</summary>
    bool IsFull(TypeResources kind)
    {
        if (!Ledger.Inventory.IsFullSlot(kind)) return false;
        Close();
        // The null callback means that nothing can go on without room; PopupFullSlot then shows
        // cancel in place of play.
        this.PostEvent(EventID.ShowFullSlotPopup, new FullSlotOutbound(null, kind));
        return true;
    }

    /// <summary>The bags below show how they are now.</summary>
    void Done()
    {
        // The player may have closed the window while the server was asked.
        if (IsOpened) Close();
        this.PostEvent(EventID.BuySlotInventorySuccess);
    }

    void Tell(ItemGroup items, string title) =>
        this.PostEvent(EventID.ReceiveItemData, new ItemDataPost(items, title, UtilityGame.NotificationRecieved, isKeepParent: true));
}
