using System.Collections.Immutable;

namespace Game;

/// <summary>Opens a chest that is paid for. What it holds is the player's before he sees the lid move.</summary>
public sealed partial class ControlUIOpenChest : RewardPanel
{
    const float Between = 0.12f, Large = 1.5f;

    /// <summary>By chest.</summary>
    public static readonly ImmutableArray<QuestType> Quests =
    [
        QuestType.OpenChestSilver,
        QuestType.OpenChestGold,
        QuestType.OpenChestDiamond,
        QuestType.OpenChestLegendary,
        QuestType.OpenChestLegendary,
    ];

    public OpenChestAnimController openChest = null!;

    ItemGroup drawn = new();

    public override bool CanClose => openChest.openComplete;

    public void OpenChest(OpenBoxData param)
    {
        var chest = param.dataChest;
        drawn = new() { allItem = param.isMultiChest ? RandomMultiItem(chest) : [RandomSingleItem(chest)] };
        Settle(param);
        Show(Localize.GetLocalizedString(chest.name), Localize.GetLocalizedString(chest.localize), new(), isKeepParent: true);
        openChest.Open(chest.id, param.isMultiChest);
    }

    static void Settle(OpenBoxData param)
    {
        QuestManager.AddValueToQuest(QuestType.OpenChest, param.Count, 0, param.dataChest.id);
        if ((uint)param.dataChest.id < (uint)Quests.Length) QuestManager.AddValueToQuest(Quests[param.dataChest.id], param.Count, 0);
        ResourcesUtil.Instance.Inventory.SortAll();
        GameManager.Instance.SaveDataPlayerCreated();
        SaveCloudManager.Instance.AutoBackupData();
    }

    /// <summary>The lid is open: they fly out.</summary>
    public void SpawnChest()
    {
        items.GenerateItems(drawn);
        items.Reveal(0, Between, drawn.allItem.Count == 1 ? Large : 1);
    }

    public override void Close()
    {
        if (IsOpened && CanClose) base.Close();
    }
}
