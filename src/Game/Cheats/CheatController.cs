namespace Game;

/// <summary>Shows in the menu that test mode is on, and lets testers raise the hero.</summary>
public sealed class CheatController : Component
{
    /// <summary>Shown in test mode. Battles have none.</summary>
    public SceneObject? levelUpButton;

    protected override void OnShown() => UpdateCheat();

    /// <summary>Lasts until the game ends, or the command is used again.</summary>
    [Command("switches test mode on or off")]
    public void SetCheat()
    {
        Hub.isTest = !Hub.isTest;
        UpdateCheat();
    }

    public void UpdateCheat()
    {
        Hub.TurnOnDebug(Hub.isTest);
        levelUpButton?.On = Hub.isTest;
    }

    public void LevelUp()
    {
        if (Hub.isTest) Menu.controlUITop.AddLevelUp();
    }
}
