namespace Game;

/// <summary>The hero as others meet it.</summary>
public partial class GameManager
{
    const int AttackPoints = 40, DefencePoints = 20;

    /// <summary>The hero that is played, ready for a battle here or elsewhere.</summary>
    public DataPlayerInGamePlay GetDataPlayerInGamePlay()
    {
        var hero = currentDataPlayer ?? new();
        var snapshot = StrengthOf(selectedHeroId, hero, GetCurrentAccessoryIdAndLevelEquipped());
        snapshot.id = hero.GetPVPId();
        snapshot.ms = hero.weaponId * 10 + hero.armorId + 1;
        snapshot.n = hero.namePVP;
        snapshot.e = Ledger.GetResourceEXP;
        snapshot.sn = hero.activeSkinId;
        return snapshot;
    }

    /// <summary>As much of the snapshot as decides how strong the hero is.</summary>
    static DataPlayerInGamePlay StrengthOf(int heroId, DataPlayer hero, List<int> accessories) => new()
    {
        h = heroId,
        l = hero.Level,
        w = hero.itemWeapon.level,
        a = hero.itemArmor.level,
        r = hero.itemRing.level,
        v = hero.itemVong.level,
        lr = hero.rebirthLevel,
        ps = hero.activePetSupportId,
        sl = [.. hero.skillData.Where(skill => skill.isEquip).SelectMany(skill => new[] { skill.indexSkill * 100, skill.level })],
        al = accessories,
    };

    public int GetBattlePoint() => GetBattlePoint(GetDataPlayerInGamePlay());

    /// <summary>One number for a hero's strength.</summary>
    public int GetBattlePoint(DataPlayerInGamePlay data)
    {
        var stats = GetStatsByDataPlayerInGame(data);
        var points = (long)stats[StatType.PhysicalDamage] * AttackPoints
            + (long)stats[StatType.PhysicalDefense] * DefencePoints
            + stats[StatType.Health];
        for (var i = 0; i + 1 < data.al.Count; i += 2)
        {
            if (data.al[i] < 0) continue;
            var row = AccessoriesHelper.GetAccessoryData(data.al[i]);
            points += row.battlePoint + (long)data.al[i + 1] * row.battlePointInc;
        }
        return (int)Math.Min(points, int.MaxValue);
    }

    /// <summary>The accessories that the hero of a slot wears, in order.</summary>
    List<ItemDistinc> Worn(int indexSlot)
    {
        var owned = Ledger.GetResourceAccessory;
        return [.. (SlotAt(indexSlot)?.IdAccessory ?? [])
            .Select(id => id < 0 ? null : owned.Find(item => item.idOnInventory == id))
            .OfType<ItemDistinc>()];
    }

    /// <summary>In pairs.</summary>
    public List<int> GetAccessoryIdAndLevelEquipped(int indexSlot) =>
        [.. Worn(indexSlot).SelectMany(item => new[] { item.idItem, item.level })];

    public List<int> GetCurrentAccessoryIdAndLevelEquipped() => GetAccessoryIdAndLevelEquipped(selectedSlotIndex);

    public bool CheckEquippedAccessory(int id) => Worn(selectedSlotIndex).Exists(item => item.idItem == id);

    /// <summary>A new period of the arena begins.</summary>
    public void ResetDataSessionPVP(int session)
    {
        if (currentDataPlayer is not { } hero) return;
        hero.EloWeek = DataPlayer.FirstElo;
        hero.SoulStreak = hero.battleWin = hero.battleLose = hero.battleQuit = hero.battleStreak = 0;
        hero.SettlePVP();
        // Its prize has come. A clock that ran ahead may bring its end again.
        if (hero.sessionPVP < session) Preferences.Set(UtilityGame.PaidWeek + selectedSlotId, hero.sessionPVP);
        hero.sessionPVP = session;
    }

    public void UnlockBetFeature() => Preferences.Set(UtilityGame.UnlockBetFeature, UtilityGame.TRUE);
}
