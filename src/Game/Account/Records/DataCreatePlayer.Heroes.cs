namespace Game;

/// <summary>Hero slots, owned heroes, and who the player is.</summary>
public partial class DataCreatePlayer
{
    /// <summary>A hero's id follows.</summary>
    public const string keyUnlockCharacter = "unlockCharacter";

    /// <summary>A slot's id follows. Set once the server knows the slot's hero, and kept when he is deleted.</summary>
    public const string KeyKnownToOthers = "KeyChangeDataUser";

    public bool IsCampFull => listPlayerCreated.Count >= UtilityGame.MAX_NUMBER_SLOT;

    public void AddSlot(int heroId, string heroName)
    {
        var slotId = listPlayerCreated is [.., var last] ? last.indexCreate + 1 : 0;
        // An id isn't free while a hero's record has it, whose slot may be lost, or while the server knows a hero by it.
        while (Preferences.Has(UtilityGame.DataPlayerObscured + slotId) || Preferences.Has(KeyKnownToOthers + slotId)) slotId++;
        listPlayerCreated.Add(new(slotId, heroId, heroName));
    }

    /// <summary>The server knows the hero by his id from now on: nobody else gets it, even when he is gone.</summary>
    public static void MakeKnown(int slotId)
    {
        if (!Preferences.Has(KeyKnownToOthers + slotId)) Preferences.Set(KeyKnownToOthers + slotId, "");
    }

    public void RemoveSlot(int slotId)
    {
        var index = listPlayerCreated.FindIndex(slot => slot.indexCreate == slotId);
        if (index >= 0) listPlayerCreated.RemoveAt(index);
    }

    /// <summary>Older versions only left a preference for each hero.</summary>
    public bool CheckUnlockCharacter(int idCharacter)
    {
        if (idCharacter < 0 || Preferences.Has(keyUnlockCharacter + idCharacter)) return true;
        if (!characterUnlocks.Contains(idCharacter)) return false;
        UnLockCharacter(idCharacter);
        return true;
    }

    public bool IsUnlockedHero(int heroId) => CheckUnlockCharacter(heroId);

    public void UnLockCharacter(int idCharacter)
    {
        Preferences.Set(keyUnlockCharacter + idCharacter, UtilityGame.TRUE);
        if (characterUnlocks.Contains(idCharacter)) return;
        characterUnlocks.Add(idCharacter);
        Hub.PostEvent(EventID.OwnHero);
    }

    public string GetIdAccount() => idGoogle ?? "";

    /// <summary>Names the player towards servers. The paid edition has accounts of its own.</summary>
    public string GetSocialId() => SocialId(GetIdAccount());

    /// <summary>Names one of the player's heroes towards servers.</summary>
    public string GetHeroId(int slotId) => GetSocialId() + slotId;

    /// <summary>All of them with spaces between them, as this edition names them, or another one.</summary>
    public string GetHeroIds(string edition) => string.Join(' ', listPlayerCreated.Select(slot => edition + GetIdAccount() + slot.indexCreate));

    /// <summary>The player's own hero whom the server knows by this id.</summary>
    public DataCreatePlayerInfo? OwnHero(string id) => listPlayerCreated.Find(slot => GetHeroId(slot.indexCreate) == id);

    public static string SocialId(string account) => Edition + account;

    /// <summary>How the numbers of this edition begin.</summary>
    public static string Edition => Hub.isBuyVersion ? PaidEdition : "";
    const string PaidEdition = "b";

    /// <summary>Whether a profile shows this number, in either edition.</summary>
    public bool HasNumber(string number) => number == GetIdAccount() || number == PaidEdition + GetIdAccount();
}
