namespace Game;

/// <summary>One kind of hero; he shows if the player's first hero is of that kind. Only the plain menu has him.</summary>
public sealed class CharacterMainMenu : Component
{
    public SkinPlayer skinPlayer = null!;

    /// <summary>The hero's id is his place among the others.</summary>
    public int index;

    protected override void OnStarted()
    {
        index = Object.Index;
        skinPlayer.Become(index);
        UiMainMenuController.Instance.RegisterUpdateData(UpdateCharacter);
        UpdateCharacter();
    }

    public void UpdateCharacter()
    {
        var slot = Hub.dataCreatePlayer!.listPlayerCreated[0];
        Object.On = slot.idPlayer == index;
        if (Object.On) skinPlayer.Dress(slot);
    }
}

/// <summary>Who he is, and how strong. Only the plain menu has it.</summary>
public sealed class InfoPlayerMainMenu : Component
{
    public Label namePlayer = null!, levelPlayer = null!, damagePlayer = null!, defensePlayer = null!, healthPlayer = null!;

    protected override void OnCreated() => UiMainMenuController.Instance.RegisterUpdateData(UpdateUI);

    protected override void OnStarted() => UpdateUI();

    public void UpdateUI()
    {
        if (Hub.GetHeroStat(0) is not { } stats) return;
        var slot = Hub.dataCreatePlayer!.listPlayerCreated[0];
        namePlayer.Text = slot.Name;
        levelPlayer.Text = NumberText.Level(slot.LvPlayer);
        damagePlayer.Text = $"{stats[StatType.PhysicalDamage]}";
        defensePlayer.Text = $"{stats[StatType.PhysicalDefense]}";
        healthPlayer.Text = $"{stats[StatType.Health]}";
    }
}
