namespace Game;

/// <summary>Shows testers in the menu that they are some, and lets them grow.</summary>
public sealed class CheatController : Component
{
    /// <summary>There in test mode only; in a battle there is none.</summary>
    public SceneObject? levelUpButton;

    protected override void OnShown() => UpdateCheat();

    /// <summary>Until the game ends, or the next time.</summary>
    [Command("switches test mode on or off: most other commands need it")]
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

    public void LevelUp() => Menu.controlUITop.AddLevelUp();
}
