using static Game.EventPuzzleMissionType;

namespace Game;

public enum EventPuzzleMissionType { EarnResources, SpendResources, IAP, PlayGame, UseCharacter, Combine, Craft, OpenChest, WatchADS }

/// <summary>An errand: what to do, how often, and with what.</summary>
public sealed class EventPuzzleMission
{
    const int Any = -1;

    public readonly EventPuzzleMissionType missionType;
    public readonly long target;

    /// <summary>Added to `target` for each level of the hero.</summary>
    public readonly long perLevel;

    /// <summary>The type of goods that are earned or spent.</summary>
    readonly TypeResources kind = TypeResources.Resources;

    /// <summary>The id of the goods, mode, hero or chest that counts, or the rarity of a treasure.</summary>
    readonly int subject = Any;

    readonly string cell;

    /// <param name="cell">"Craft:2:4" for two legendary treasures, "Craft:2" for any. Goods have a type and an id.</param>
    public EventPuzzleMission(string cell)
    {
        this.cell = cell;
        var words = cell.Split(':');
        (missionType, target) = (Enum.Parse<EventPuzzleMissionType>(words[0]), long.Parse(words[1]));
        if (missionType is EarnResources or SpendResources)
        {
            // Daily errands only ask for currencies, and have a 0 here.
            if (words[2] != "0") kind = Enum.Parse<TypeResources>(words[2]);
            subject = (int)Enum.Parse<TypeResourcesValue>(words[3]);
            if (words.Length > 4) perLevel = long.Parse(words[4]);
        }
        else if (words.Length > 2) subject = int.Parse(words[2]);
    }

    static AccessoriesData Treasures => ObjectDataManager.Instance.accessoriesData;

    public bool IsFor(EventPuzzleMissionType deed, int with) => deed == missionType && (subject == Any || subject == with);

    public bool IsFor(EventPuzzleMissionType deed, ResourceChange goods) => goods.Type == kind && IsFor(deed, goods.Id);

    /// <summary>What is wrong with the errand; "" when it can be done.</summary>
    public string Fault => target > 0 && CanBeDone ? "" : $"nobody can do \"{cell}\"";

    bool CanBeDone => missionType switch
    {
        EarnResources or SpendResources => ResourcesUtil.IsCounted(kind, subject),
        PlayGame => ModeName != "",
        UseCharacter => (uint)subject < (uint)ObjectDataManager.Instance.heroCollection.ListHero.Length,
        Combine or Craft => subject == Any || Treasures.listAccessoriesData.Exists(treasure => (int)treasure.rarity == subject),
        OpenChest => subject == Any || Treasures.CratesDataDict.ContainsKey(subject),
        _ => true,
    };

    /// <summary>Leads to where it is done.</summary>
    public Action? Way => missionType switch
    {
        SpendResources => QuestWay.ToSpend(kind, subject),
        IAP => QuestWay.ToShop,
        PlayGame => QuestWay.ToPlay((TypeMode)subject),
        Combine => QuestWay.To(QuestType.Combine),
        Craft => QuestWay.To(QuestType.Craft),
        OpenChest => QuestWay.To(QuestType.OpenChest),
        WatchADS => QuestWay.To(QuestType.WatchAds),
        _ => QuestWay.ToPlay(TypeMode.PVEMode),
    };

    /// <summary>The text key of the mode; "" for fights that players can't choose.</summary>
    string ModeName => (TypeMode)subject switch
    {
        TypeMode.PVEMode => "event_puzzle_road",
        TypeMode.SurvivalMode => "event_puzzle_survival",
        TypeMode.RaidMode => "event_puzzle_raids",
        TypeMode.TrickMode => "feature_trick_mode",
        TypeMode.PVPMode => "arena",
        TypeMode.Ladder => "ladder",
        TypeMode.AutoDuelMode => "feature_duel",
        _ => "",
    };

    public string MissionDes() => missionType switch
    {
        EarnResources when IsCurrency(TypeResourcesValue.Gold) => Text("event_puzzle_gold"),
        EarnResources => Text("event7d_earn_resources_des", ResourcesUtil.GetNameLocalizeFromType(kind, subject)),
        SpendResources when IsCurrency(TypeResourcesValue.Stamina) => Text("event_puzzle_stamina"),
        SpendResources => Text("event_puzzle_spent", ResourcesUtil.GetNameLocalizeFromType(kind, subject)),
        IAP => Text("event7d_iap_des"),
        PlayGame when (TypeMode)subject is TypeMode.PVEMode or TypeMode.SurvivalMode or TypeMode.RaidMode => Text(ModeName),
        PlayGame => Text("event_puzzle_battles", Text(ModeName)),
        UseCharacter => Text("event7d_use_character_des", Text($"hero_name_{subject}")),
        Combine when subject == Any => Text("event_puzzle_combine"),
        Combine => Text("event7d_combine_des", UtilityGame.GetLocalizeRarity(subject)),
        Craft when subject == Any => Text("event_puzzle_craft"),
        Craft => Text("event7d_craft_des", UtilityGame.GetLocalizeRarity(subject)),
        OpenChest when subject == Any => Text("event_puzzle_chests"),
        OpenChest when subject == 0 => Text("event_puzzle_silver"),
        OpenChest => Text("event7d_open_chest_des", Text(Treasures.CratesDataDict[subject].name)),
        _ => Text("event_puzzle_videos"),
    };

    bool IsCurrency(TypeResourcesValue currency) => (kind, subject) == (TypeResources.Resources, (int)currency);

    static string Text(string key, params ReadOnlySpan<object?> names) => Localize.Text(key, names);
}
