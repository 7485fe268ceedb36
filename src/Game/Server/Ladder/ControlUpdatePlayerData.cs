namespace Game;

/// <summary>Sends the hero to the server when he has changed, so that others meet him as he is.</summary>
public sealed class ControlUpdatePlayerData
{
    const float Period = 30;

    Routine? invokeUpdatePlayerData;

    static string KeySaveOldData => DataCreatePlayer.KeyKnownToOthers + Hub.selectedSlotId;

    /// <summary>Begins the checks anew at each visit to the menu.</summary>
    public void InvokeUpdateDataPlayer()
    {
        invokeUpdatePlayerData?.Stop();
        invokeUpdatePlayerData = Hub.Run(Watch());
    }

    IEnumerator<Wait> Watch()
    {
        while (true)
        {
            if (Scenes.Current is not (nameof(NameScene.SelectCharacter) or nameof(NameScene.loadingMenu))) CheckAndUpdatePlayerData();
            yield return Wait.RealSeconds(Period);
        }
    }

    public void CheckAndUpdatePlayerData()
    {
        if (Hub.currentDataPlayer == null || Hub.NotLogged() || !Hub.IsCorrectAccount()) return;
        if (!Hub.HeroLv.IsUnlockRequiredLevel(ModeManager.Instance.RequireLevelToUnlockLadder - 1)) return;
        if (!Records.TryRead<DataChange>(Preferences.Text(KeySaveOldData), out var old) || IsChange(old)) UpdatePlayerData();
    }

    /// <summary>Lets the next check send everything.</summary>
    public void ClearOldData() => Preferences.Set(KeySaveOldData, "");

    /// <summary>Others met the hero under this name last.</summary>
    public static bool IsKnownAs(string name) => Records.TryRead<DataChange>(Preferences.Text(KeySaveOldData), out var old) && old.namePVP == name;

    public bool IsChange(DataChange dataOld)
    {
        var now = Present();
        return now.oldPower != dataOld.oldPower
            || now.namePVP != dataOld.namePVP
            || (now.lastSkin, now.weaponSkin, now.armorSkin, now.petSp)
                != (dataOld.lastSkin, dataOld.weaponSkin, dataOld.armorSkin, dataOld.petSp)
            || !now.lastAccessories.SequenceEqual(dataOld.lastAccessories)
            || !now.lastSkills.SequenceEqual(dataOld.lastSkills);
    }

    /// <summary>Heroes without a name aren't sent. After a failure the next check tries again.</summary>
    public void UpdatePlayerData(Action<int>? told = null)
    {
        if (Hub.currentDataPlayer is not { namePVP: not "" } || Hub.isTryingHero)
        {
            told?.Invoke(Answer.Disconnected);
            return;
        }
        var (hero, key) = (Hub.GetDataPlayerInGamePlay(), KeySaveOldData);
        hero.h = Math.Clamp(hero.h, 0, UtilityGame.MAX_HERO_ID);
        hero.po = Hub.GetBattlePoint();
        ServerManager.Instance.ModuleLadder.UpdateDataPlayer(Records.Write(hero), code =>
        {
            // The selected hero may have changed since the question.
            if (code == Answer.Good && key == KeySaveOldData && Hub.currentDataPlayer != null) Preferences.SetRecord(key, Present());
            told?.Invoke(code);
        });
    }

    static DataChange Present()
    {
        var (hero, snapshot) = (Hub.currentDataPlayer!, Hub.GetDataPlayerInGamePlay());
        return new()
        {
            pvpId = snapshot.id,
            oldPower = Hub.GetBattlePoint(snapshot),
            lastAccessories = snapshot.al,
            lastSkills = snapshot.sl,
            lastSkin = snapshot.sn,
            weaponSkin = hero.weaponId,
            armorSkin = hero.armorId,
            petSp = snapshot.ps,
            namePVP = hero.namePVP,
        };
    }
}
