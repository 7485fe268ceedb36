namespace Game;

/// <summary>What a turn has brought. It was handed out already.</summary>
/// <param name="Apology">Says that the player had the prize already and got coins instead; else "".</param>
public sealed record WinterTurn(int Slot, ItemGroup Gift, string Apology);

/// <summary>Twelve prizes in the Long Night. Each turn costs more than the one before.</summary>
public static class WinterWheel
{
    public const int Slots = 12;

    const int Dearer = 50, InsteadOfOwned = 5000;

    static UserDataEventNoel Progress => Hub.dataAccount!.dataEventNoel;
    static List<EventSpinNoel> Rows => DynamicDataLoader.Instance.EventData.spinNoelEventData;

    public static Item Price => new(TypeResourcesValue.EventCoin, (Progress.numberSpin + 1) * Dearer);

    public static Item PrizeAt(int slot) => Rows[slot].item.GetValueGrowUp(Hub.dataCreatePlayer!.bonusLevelUp);

    /// <summary>Draws a field. It changes nothing.</summary>
    public static int Draw()
    {
        var drawn = RandNumber.Random(0, Rows[^1].rate);
        return Rows.FindIndex(row => drawn <= row.rate);
    }

    /// <summary>Pays, draws and hands out the prize in one save, before the light runs. Nothing when the player lacks coins.</summary>
    public static WinterTurn? Turn()
    {
        WinterTurn? turn = null;
        if (Purchase.Try(Price, ItemSources.Spin + "noel", $"{Progress.numberSpin + 1}", () => (turn = Give()) != null))
            SaveCloudManager.Instance.AutoBackupData();
        return turn;
    }

    static WinterTurn? Give()
    {
        var slot = Draw();
        var prize = PrizeAt(slot);
        var apology = Apology(prize);
        var gift = AccessoriesHelper.Drawn(new()
        {
            allItem = [apology == "" ? prize : new(TypeResourcesValue.EventCoin, InsteadOfOwned)],
        });
        if (!Ledger.ReceiveItem(gift, ItemSources.Noel + "spin", "", isBuy: false)) return null;
        Progress.Spin();
        return new(slot, gift, apology);
    }

    static string Apology(Item prize)
    {
        var text = prize.type switch
        {
            TypeResources.Skin => UtilityGame.NotiAlreadyHaveThisCostume,
            TypeResources.PetSupport => UtilityGame.NotiAlreadyHaveThisPetSupport,
            _ => "",
        };
        return text != "" && Hub.IsOwned(prize) ? UtilityGame.Format(text, InsteadOfOwned, UtilityGame.EventCoinSymbol) : "";
    }
}
