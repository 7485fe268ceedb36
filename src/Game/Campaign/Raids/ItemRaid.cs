namespace Game;

/// <summary>A stage of a raid: what it brings, and for whom it is.</summary>
public sealed class ItemRaid : Component
{
    public ControlUIRaidInfo control = null!;
    public Label lbNumber = null!, lbLevelRequier = null!, lbBattleP = null!, lbStamina = null!, lbSkipStamina = null!;
    public Button btnPlay = null!, btnSkip = null!;

    /// <summary>Names the level that opens the stage.</summary>
    public SceneObject btnRequier = null!;

    /// <summary>The first reward; the others are copies of it.</summary>
    public ItemRewardRaid itemReward = null!;
    public Grid grid = null!;

    readonly List<ItemRewardRaid> itemRewards = [];

    public int stageId { get; private set; }

    public void Init(RaidLevel raidLevel, int mapId, int stageId)
    {
        this.stageId = stageId;
        lbNumber.Text = $"{stageId + 1}";
        lbBattleP.Text = UtilityGame.ConvertKMT(raidLevel.battleP);
        lbStamina.Text = lbSkipStamina.Text = $"{UtilityGame.STAMINA_RAID}";
        lbLevelRequier.Text = NumberText.Level(raidLevel.levelRequier - 1);
        var isWon = Hub.dataCreatePlayer!.GetBestTimeRaid(mapId)[stageId] > 0;
        btnPlay.Object.On = raidLevel.IsOpen;
        btnSkip.Object.On = raidLevel.IsOpen && isWon;
        btnRequier.On = !raidLevel.IsOpen;
        ShowRewards(raidLevel.reward);
    }

    void ShowRewards(List<Item> rewards)
    {
        itemReward.Object.On = false;
        while (itemRewards.Count < rewards.Count) itemRewards.Add(SceneObject.Make(itemReward, grid.Object));
        for (var i = 0; i < itemRewards.Count; i++)
        {
            itemRewards[i].Object.On = i < rewards.Count;
            if (i < rewards.Count) itemRewards[i].SetItem(rewards[i], false, 0);
        }
        grid.LayOut();
    }

    public Button FirstReward => itemRewards[0].Get<Button>()!;

    public void OnClickPlay() => control.Play(stageId);
    public void OnClickSkip() => control.Skip(stageId);
}

/// <summary>One reward of a raid. A press on a material or recipe tells more about it.</summary>
public sealed class ItemRewardRaid : ItemviewEndGameBase
{
    public override void OnClick()
    {
        if (ItemData is { type: TypeResources.Materials or TypeResources.FragmentRarityAccessory } item)
            Menu.popupInventoryController?.Open(item.type, item.id, activeOptain: false);
    }
}
