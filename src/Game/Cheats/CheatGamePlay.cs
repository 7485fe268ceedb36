namespace Game;

/// <summary>For testers in a battle: more time gone, less health, and a picture without anything over it.</summary>
public sealed class CheatGamePlay : Component
{
    const int Seconds = 10;
    const float Health = 0.1f, Faint = 0.2f;

    /// <summary>All that lies over the fight. Unseen it still hears the player.</summary>
    public Widget control = null!;

    /// <summary>These buttons.</summary>
    public Widget panelIcon = null!;

    /// <summary>The fight can be seen with all that lies over it.</summary>
    bool isHide = true;

    static ManagerModeBase Battle => ManagerModeBase.Instance;

    /// <summary>Test mode that begins later is for the next battle.</summary>
    protected override void OnCreated()
    {
        if (!Hub.isTest) Object.Destroy();
    }

    public void OnClickCheatTime() => Battle.TotalTimePlay += Seconds;

    public void OnClickCheatHealthPlayer()
    {
        if (Battle.GetPlayer() is { isDead: false } hero) hero.ReduceHealth(hero.stat.health.GetFinal() * Health, isCrit: false);
    }

    public void OnClickHideHUD()
    {
        isHide = !isHide;
        control.Alpha = isHide ? 1 : 0;
        panelIcon.Alpha = isHide ? 1 : Faint;
    }
}
