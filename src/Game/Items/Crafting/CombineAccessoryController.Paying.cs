using static Game.TypeResources;

namespace Game;

public sealed partial class CombineAccessoryController
{
    const string Succeeds = "combine_success", Fails = "combine_fail";

    /// <summary>Keeps the level; gives half of the materials back, too.</summary>
    const int KeepsLevel = 0, ReturnsMaterials = 1, NoCard = -1;

    /// <summary>What the last failure gave back.</summary>
    ItemGroup dataMaterialReturn = new();
    bool success;

    int Card => item3?.type == Cards ? item3.idItem : NoCard;

    public void OnClickCombineBuyGold() => Ask(TypeResourcesValue.Gold);
    public void OnClickCombineBuyGem() => Ask(TypeResourcesValue.Soul);

    void Ask(TypeResourcesValue currency)
    {
        if (item1 is not { } grows || item2 is not { } lost) return;
        var (help, price) = (item3, Price(currency));
        var risksLevel = Card == NoCard && grows.level > 0 && Rate + Bonus < 1;
        Purchase.Ask(CombineAsk(NameOf(lost), NameOf(grows), risksLevel), price, () =>
            ServerManager.Instance.CheckServer(this, () =>
            {
                // An answer that comes when things have changed does nothing.
                if (block.On || (grows, lost, help) != (item1, item2, item3) || !AreThere()) return;
                if (Purchase.Try(price, ItemSources.Combine, $"{grows.level}", Combine)) SaveCloudManager.Instance.AutoBackupData();
            }));
    }

    static string NameOf(ItemAccessories item) => Row(item).NameLocalize + (item.level > 0 ? $" +{item.level}" : "");

    bool AreThere() => IsOwned(item1) && IsSpare(item2) && (item3 == null || HasHelper);

    void Combine()
    {
        var (grows, lost) = (item1!, item2!);
        var (level, card) = ($"{grows.level}", Card);
        dataMaterialReturn = new();
        success = RandNumber.Random01() <= Rate + Bonus;
        if (item3 != null) Ledger.SubResource(new(item3.type, item3.idItem, 1), ItemSources.Combine, level, save: false);
        if (success) grows.level++;
        else if (card == NoCard) grows.level = Math.Max(0, grows.level - 1);
        if (success || card <= ReturnsMaterials)
            Ledger.SubResource(Accessory, lost.idOnInventory, 1, ItemSources.Combine, $"{grows.level}", save: false);
        if (!success && card == ReturnsMaterials) ReturnHalf(lost, level);
        QuestManager.AddValueToQuest(QuestType.Combine, 1, 0, (int)Row(grows).rarity);
        GameManager.Instance.SaveDataPlayerCreated();
        this.PostEvent(EventID.ChangeAccessoryEquipped);
        block.On = true;
        Window?.isComining = true;
        SoundManager.Instance.PlayAudioFile(audioJoin);
        anim.PlayUntilFree(success ? Succeeds : Fails, () => !block.On, EndCombine);
    }

    void ReturnHalf(ItemAccessories lost, string level)
    {
        if (!ItemInventoryUI.IsKnown(Recipes, lost.idItem)) return;
        foreach (var material in AccessoriesHelper.GetRecipesDataByAccessoryId(lost.idItem).materialsRequired)
            dataMaterialReturn.allItem.Add(new(Materials, material.idMat, (lost.level + 1) * material.count / 2));
        Ledger.ReceiveItem(dataMaterialReturn, ItemSources.CombineFail, level, isBuy: false);
    }

    /// <summary>The jewel shows what it has become.</summary>
    public void ShowItemClaim()
    {
        main.Init(item1!);
        worked.On = success;
        arrowCombine.On = txtStatBeforeCombine.Object.On = txtStatAfterCombine.Object.On = !success;
        txtSuccessRate.Text = success ? "" : Localize.Text("combine_failed");
        SoundManager.Instance.PlayAudioFile(success ? audioJoined : audioFailed);
    }

    public void EndCombine()
    {
        var grown = success ? item1 : null;
        Clear();
        Window?.RestKeys();
        if (grown != null) ShowWorked(grown);
        if (dataMaterialReturn.allItem.Count == 0) return;
        var title = Localize.Text("material_return");
        var found = new ItemDataPost(dataMaterialReturn, title, UtilityGame.NotificationRecieved, isKeepParent: true);
        this.PostEvent(EventID.ReceiveItemData, found);
    }

    void ShowWorked(ItemAccessories grown)
    {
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
        hint.On = true;
        Window?.RestKeys();
    }

    /// <param name="risksLevel">A failure costs the one that grows a level.</param>
    static string CombineAsk(string second, string main, bool risksLevel) =>
        Localize.Text("combine_ask", second, main) + (risksLevel ? "\n" + Localize.Text("combine_risk") : "");
}
