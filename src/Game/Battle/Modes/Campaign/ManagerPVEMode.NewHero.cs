namespace Game;

/// <summary>A victory may have brought somebody new.</summary>
public partial class ManagerPVEMode
{
    /// <summary>Seconds for the result, before a new hero is announced by itself. It stands still after two.</summary>
    const float ResultSeen = 8;

    /// <summary>A hero whose stage was won in this run of the game, and who wasn't announced yet.</summary>
    PurchaseHeroData? OpenedHero() => ObjectDataManager.Instance.inAppPurchaseHero.purchaseHeroDatas.Find(row =>
        row.isUnlocked && Hub.listLockHero.Contains(row.heroId)
        && ControlUICreateCharacter.IsHere(row.heroId) && !Hub.dataCreatePlayer!.CheckUnlockCharacter(row.heroId));

    /// <summary>Whoever goes on before a new hero is announced meets him first.</summary>
    void MeetFirst(Action goOn)
    {
        if (isWinGame && !isLockChange && OpenedHero() is { heroId: var hero }) Announce(hero, () =>
        {
            // Whoever takes him along reads first that he has come.
            if (!Hub.dataCreatePlayer!.CheckUnlockCharacter(hero)) goOn();
        });
        else goOn();
    }

    static void Announce(int hero, Action? then = null)
    {
        Hub.listLockHero.Remove(hero);
        PopupManager.Instance.GetPoup<ControlUIUnlockHero>(PopupType.UnlockHero)?.Open(hero, then);
    }
}
