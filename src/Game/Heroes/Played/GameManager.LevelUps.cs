using static Game.TypeResourcesValue;

namespace Game;

public partial class GameManager
{
    /// <summary>The hero has a level that he wasn't congratulated on yet. That comes before all else that opens by itself.</summary>
    public bool IsLevelUpDue => currentDataPlayer is { } hero && hero.lastLevelShow < hero.Level + 1;

    /// <summary>Congratulates on new levels when nothing else is open and nobody presses anything. Only levels that no hero has reached before are paid.</summary>
    public void CheckLevelUp(Action? finish = null) => Run(DelayCheckLevelUp(finish));

    IEnumerator<Wait> DelayCheckLevelUp(Action? finish)
    {
        var popups = PopupManager.Instance;
        yield return Wait.RealSeconds(1);
        while (!popups.IsAllPopupClose() || TutorialUiManager.Instance.isPlaying && !popups.Shown || Application.Current.Input.Pointer.Down)
            yield return Wait.Frame;
        yield return Wait.Frame;
        // While no window can be shown, the next check does it.
        if (!popups.Shown) yield break;
        if (IsLevelUpDue) Congratulate(currentDataPlayer!);
        finish?.Invoke();
    }

    void Congratulate(DataPlayer hero)
    {
        var (device, bonus) = (dataCreatePlayer!, ObjectDataManager.Instance.bonusLevelUp);
        var (before, after) = (hero.lastLevelShow, hero.Level + 1);
        var levels = Math.Max(after - device.bonusLevelUp, 0);
        var source = $"{device.bonusLevelUp}_{after}";
        hero.lastLevelShow = after;
        device.bonusLevelUp = Math.Max(device.bonusLevelUp, after);
        Pay(TypeResourcesValue.Stamina, bonus.stamina * levels);
        Pay(Soul, bonus.gem * levels);
        PopupManager.Instance.OpenBonusLevelUp(before, after, bonus.gem * levels, bonus.stamina * levels);

        void Pay(TypeResourcesValue currency, int amount) =>
            Ledger.AddResource(
                TypeResources.Resources, (int)currency, amount, ItemSources.LevelUp, source, isBuy: false);
    }
}
