namespace Game;

/// <summary>Buttons for testers in a battle: more time gone, less health, and a picture without any interface.</summary>
public sealed class CheatGamePlay : Component
{
    const int Seconds = 10;
    const float Health = 0.1f, Faint = 0.2f;

    /// <summary>The whole interface of the battle. While it is invisible it still works.</summary>
    public Widget control = null!;

    /// <summary>A plain wall before the land, behind all who fight. The scene gets one when it is first asked for.</summary>
    public SceneObject bgCheat = null!;

    SceneObject? wall;

    /// <summary>The testers' own buttons.</summary>
    public Widget panelIcon = null!;

    /// <summary>True while the interface is visible, whatever the name says.</summary>
    bool isHide = true;

    static ManagerModeBase Battle => ManagerModeBase.Instance;

    /// <summary>When test mode begins during a battle, the buttons come with the next one.</summary>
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
        (wall ??= SceneObject.Make(bgCheat)).On = !isHide;
        control.Alpha = isHide ? 1 : 0;
        panelIcon.Alpha = isHide ? 1 : Faint;
    }
}
