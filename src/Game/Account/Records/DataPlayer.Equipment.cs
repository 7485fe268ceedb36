/*
 * Looks after a hero's costumes, skill order and separately chosen looks.
 */
namespace Game;

public partial class DataPlayer
{
    /// <summary>One costume was renumbered.</summary>
    internal const int OldSkin = 10, SameSkin = 7;

    public List<int> OwnedSkinsId
    {
        get
        {
            // A list of 3, 10 becomes 3, 7 on first reading, in the stored list itself. Owners of
            // both numbers keep both.
            if (ownedSkinsId.Contains(OldSkin) && !ownedSkinsId.Contains(SameSkin))
            {
                ownedSkinsId.Add(SameSkin);
                ownedSkinsId.Remove(OldSkin);
            }
            return ownedSkinsId;
        }
        set => ownedSkinsId = value;
    }

    public void SortSkillData()
    {
        if (skillData == null) Log.Error("SkillData is null!!!");
        else skillData.Sort(static (a, b) => a.indexSkill.CompareTo(b.indexSkill));
    }

    public void ResetMixWeapon()
    {
        // The hero and the slot each hold these looks, so both are cleared together.
        weaponId = armorId = Nothing;
        var slot = Hub.GetDataCreatePlayerInfo();
        slot.LVWeaponMix = slot.LVArmorMix = Nothing;
    }
}
