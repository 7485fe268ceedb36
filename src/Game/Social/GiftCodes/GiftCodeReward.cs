using static Game.TypeResources;

namespace Game;

/// <summary>
/// The valid part of a code's record. It comes from outside, so types, ids and amounts are checked before anything is granted.
/// Wrong fields are left out and logged.
/// </summary>
public sealed partial class GiftCodeReward
{
    const int MostAmount = 1_000_000_000, Packed = 10000;

    /// <summary>Rewards to show, and the goods of an offer, which shows them itself.</summary>
    readonly ItemGroup gift = new(), offered = new();

    /// <summary>Other changes that the code brings, and those of them that are shown like rewards.</summary>
    readonly List<Action> deeds = [];
    readonly List<OtherReward> besides = [];

    /// <summary>Those that only the log names.</summary>
    readonly List<string> marks = [];

    /// <summary>What no picture tells.</summary>
    readonly List<string> news = [];

    string News => string.Join('\n', news.Distinct());

    static string Done => Localize.Text("gift_code_done");

    /// <summary>Nothing in the record is valid.</summary>
    public bool IsVoid => gift.allItem.Count + gift.pu + offered.allItem.Count + deeds.Count + news.Count == 0;

    static ObjectDataManager Tables => ObjectDataManager.Instance;

    public GiftCodeReward(GiftCode code)
    {
        if (code.spent_money > 0) Spend(code.spent_money);
        else Change("item", code.item, UtilityGame.MAX_HERO_LEVEL, SetGear);
        AddCurrencies(code);
        Change("level", code.level, UtilityGame.MAX_HERO_LEVEL, level => Hub.HeroLv.SetLevel(level), new("bonusexp", "level", code.level + 1));
        if (code.skin != "") AddText("skin", code.skin, static text => new(TypeResources.Skin, text.Number(), text.Number()));
        if (code.pet_support != "") AddText("pet_support", code.pet_support, static text => new(PetSupport, text.Number(), 1));
        if (code.resource != "") AddText("resource", code.resource, _ => new(code.resource));
        AddPlans(code);
        if (IsSound("pk", code.pk, Tables.packageData.listPackageData.Count)) AddPackage(code.pk);
        if (code.starter_package > 0) AddOffer("starter_package", "starter_0");
        if (code.hero > 0) AddHero(code.hero);
        AddThings(code);
        AddMarks(code);
    }

    /// <summary>Hands out everything in one save. False when that can't be done now; then nothing has changed.</summary>
    public bool Receive(string code)
    {
        var ledger = Ledger;
        ItemGroup all = new() { allItem = [.. gift.allItem, .. offered.allItem], pu = gift.pu };
        // The mark keeps the offer from opening its own window: one for all is enough.
        var pack = Hub.dataAccount!.userDataLegendarySquad;
        pack.isPurchase = true;
        var isGranted = ledger.ReceiveItem(all, ItemSources.GiftCode, code, isBuy: false);
        pack.isPurchase = false;
        if (!isGranted) return false;
        foreach (var deed in deeds) deed();
        UsedCodes.Add(code);
        return true;
    }

    public void Tell()
    {
        if (gift.allItem.Count + gift.pu + besides.Count > 0)
        {
            // What it did besides stands below the rewards.
            if (news.Count > 0) PopupManager.Instance.TellAlong(() => News);
            Gift.Tell(gift, "gift_code", besides: besides);
        }
        // An offer's goods open a window of their own.
        else if (news.Count > 0) PopupManager.Instance.OpenNotification(News);
        else if (offered.allItem.Count == 0) PopupManager.Instance.OpenNotification(Done);
    }

    /// <summary>All that the code would bring, for the log.</summary>
    public string Says => string.Join(", ",
    [
        .. gift.allItem.Concat(offered.allItem).Select(static item => $"{ResourcesUtil.GetNameLocalizeFromType(item.type, item.id)} {item.value}"),
        .. gift.pu > 0 ? [$"{Localize.Text("power_up")} {gift.pu}"] : Array.Empty<string>(),
        .. besides.Select(static other => $"{Localize.Text(other.Name)} {other.Amount}"),
        .. marks,
        .. news.Distinct(),
    ]);

    /// <summary>Tells him in the next quiet moment of the menu.</summary>
    public static void TellLate() => PopupManager.Instance.TellAlong(static () => Done);

    void Spend(float dollars)
    {
        if (!(dollars <= MostAmount))
        {
            LeaveOut("spent_money");
            return;
        }
        news.Add(UtilityGame.Format(UtilityGame.GiftCodeAccumulate, IAPManager.InDollars(dollars)));
        deeds.Add(() => GameCounter.Instance.AddSpendLocalMoneyWithGifeCode(dollars));
    }

    void SetGear(int level)
    {
        news.Add(Localize.Text("gift_code_gear", level));
        Menu.controlUpgradeEquipment?.SetLevel(level);
    }

    void AddHero(int hero)
    {
        if (hero < Tables.heroCollection.ListHero.Length) Add("hero", new(TypeResources.Hero, hero, 1));
        else
        {
            news.Add(UtilityGame.Format(UtilityGame.GiftCodeNoHero, hero));
            LeaveOut("hero");
        }
    }

    void AddPackage(int number) =>
        gift.allItem.AddRange(AccessoriesHelper.Drawn(Tables.packageData.listPackageData[number - 1].rewardData).allItem);

    /// <summary>Adds the goods of a product without its price.</summary>
    void AddOffer(string field, string product)
    {
        if (Products.Find(product) is not { } offer)
        {
            LeaveOut(field);
            return;
        }
        var goods = offer.Goods();
        offered.allItem.AddRange(goods.allItem);
        deeds.Add(() => offer.Bought?.Invoke(goods));
    }

    void AddText(string field, string text, Func<TextFields, Item> read)
    {
        try
        {
            Add(field, read(new(text)));
        }
        catch (Exception error) when (error is FormatException or ArgumentException or OverflowException)
        {
            LeaveOut(field);
        }
    }

    void AddPacked(string field, TypeResources type, int packed)
    {
        if (packed != 0) Add(field, new(type, packed / Packed, packed % Packed));
    }

    void Add(string field, Item item)
    {
        if (item.type == TypeResources.Skin) item = new(item.type, Hub.HeroOfSkin(item.id), item.value);
        if (!IsSound(item))
        {
            LeaveOut(field);
            return;
        }
        var due = Gift.For(item);
        if (Hub.IsOwned(due)) news.Add(Localize.Text("offer_bought"));
        else if (Ledger.CanAddResource(due.type, due.id, due.value)) gift.allItem.Add(due);
        else LeaveOut(field);
    }

    /// <param name="shown">What the player sees of it, if it looks like a reward.</param>
    void Change(string field, int value, int most, Action<int> change, OtherReward? shown = null)
    {
        if (!IsSound(field, value, most)) return;
        deeds.Add(() => change(value));
        if (shown != null) besides.Add(shown);
        else marks.Add($"{field} {value}");
    }

    static bool IsSound(string field, int value, int most)
    {
        if (value > most) LeaveOut(field);
        return value > 0 && value <= most;
    }

    static void LeaveOut(string field) => Log.Warning($"Gift code: \"{field}\" can't be granted.");

    static bool IsSound(Item item) => item.type switch
    {
        TypeResources.Skin => (uint)item.id < Tables.listSkinsData.Count && Tables.GetSkinData(item.id, item.value) != null,
        TypeResources.Hero => (uint)item.id < Tables.heroCollection.ListHero.Length,
        PetSupport => Tables.GetPetSuportData(item.id) != null,
        _ when item.value is <= 0 or > MostAmount => false,
        Resources => item.id >= 0 && Enum.IsDefined((TypeResourcesValue)item.id),
        Materials or Recipes or Accessory or Cards or Crystals or KeyItem or FragmentAccessory or FragmentRarityAccessory or ChestItem =>
            AccessoriesHelper.IsKnown(item.type, item.id),
        _ => false,
    };
}
