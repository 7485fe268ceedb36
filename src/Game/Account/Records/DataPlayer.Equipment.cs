namespace Game;

public partial class DataPlayer
{
    /// <summary>One costume was renumbered.</summary>
    internal const int OldSkin = 10, SameSkin = 7;

    public List<int> OwnedSkinsId
    {
        get
        {
            if (ownedSkinsId.Contains(OldSkin) && !ownedSkinsId.Contains(SameSkin))
            {
                ownedSkinsId.Add(SameSkin);
                ownedSkinsId.Remove(OldSkin);
            }
            return ownedSkinsId;
        }
        set => ownedSkinsId = value;
    }

    /// <summary>Those of the battle that is played; a new empty list in modes without.</summary>
    public List<DataPowerUp> ListDataPowerUp
    {
        get => ModeManager.Instance.CurrentModePlay switch
        {
            TypeMode.PVEMode => listDataPowerUpMap,
            TypeMode.SurvivalMode => listDataPowerUpServival,
            TypeMode.TrickMode => listDataPowerUpTrickMode,
            TypeMode.PVPMode => listDataPowerUpPVPMode,
            _ => [],
        };
        set
        {
            switch (ModeManager.Instance.CurrentModePlay)
            {
                case TypeMode.PVEMode: listDataPowerUpMap = value; break;
                case TypeMode.SurvivalMode: listDataPowerUpServival = value; break;
                case TypeMode.TrickMode: listDataPowerUpTrickMode = value; break;
                case TypeMode.PVPMode: listDataPowerUpPVPMode = value; break;
                case TypeMode.Ladder: break;
                case var mode: Log.Info($"listDataPowerUp was wrong: {mode}"); break;
            }
        }
    }

    public void SortSkillData()
    {
        if (skillData == null) Log.Error("SkillData is null!!!");
        else skillData.Sort(static (a, b) => a.indexSkill.CompareTo(b.indexSkill));
    }

    public void ResetMixWeapon()
    {
        weaponId = armorId = Nothing;
        var slot = GameManager.Instance.GetDataCreatePlayerInfo();
        slot.LVWeaponMix = slot.LVArmorMix = Nothing;
    }
}
