namespace Game;

/// <summary>One hero slot as the selection shows it. The hero's own record is saved apart.</summary>
[Short("""
    ic=indexCreate ip=idPlayer lv=_lvPlayer na=namePlayer ia=IdAccessoryBackup ex=_expPlayer w=_lvWeapon a=_lvArmor r=_lvRing v=_lvVong
    mw=_lvWeaponMix ma=_lvArmorMix sk=ActiveSkin
    """, Stay = "In others: _idAccessory _idAccessoryNew activeSkinId isActiveSkin")]
public sealed class DataCreatePlayerInfo
{
    const int AccessorySlots = 3, Nothing = -1;

    /// <summary>The slot's id: it stays when other slots go.</summary>
    public int indexCreate;
    /// <summary>The hero's id.</summary>
    public int idPlayer;
    public int _lvPlayer;
    [Stored] string? namePlayer;
    public float _expPlayer;
    public int _lvWeapon, _lvArmor, _lvRing, _lvVong;
    /// <summary>Looks of weapon and armour that were chosen apart from the gear.</summary>
    public int _lvWeaponMix = Nothing, _lvArmorMix = Nothing;
    /// <summary>Where earlier versions kept the accessories.</summary>
    public List<int> _idAccessory = Bare();
    public List<int> _idAccessoryNew = [];
    public int activeSkinId;
    public bool isActiveSkin;
    [NonSerialized] DataPlayer? _dataPlayer;

    public DataCreatePlayerInfo() { }

    public DataCreatePlayerInfo(int slotId, int heroId, string heroName) =>
        (indexCreate, idPlayer, namePlayer) = (slotId, heroId, heroName);

    /// <summary>From 0; the player sees one more.</summary>
    public int LvPlayer { get => _lvPlayer; set => _lvPlayer = value; }
    public string Name { get => namePlayer ?? ""; set => namePlayer = value; }
    public float ExpPlayer { get => _expPlayer; set => _expPlayer = value; }
    public int LvWeapon { get => _lvWeapon; set => _lvWeapon = value; }
    public int LvArmor { get => _lvArmor; set => _lvArmor = value; }
    public int LvRing { get => _lvRing; set => _lvRing = value; }
    public int LvVong { get => _lvVong; set => _lvVong = value; }
    public int LVWeaponMix { get => _lvWeaponMix; set => _lvWeaponMix = value; }
    public int LVArmorMix { get => _lvArmorMix; set => _lvArmorMix = value; }
    public DataPlayer? dataPlayer { get => _dataPlayer; set => _dataPlayer = value; }

    /// <summary>Worn accessories by their ids in the bag, -1 for an empty place. To change them, change the list.</summary>
    public List<int> IdAccessory
    {
        get => IdAccessory = _idAccessoryNew is { Count: > 0 } ? _idAccessoryNew : [.. _idAccessory ?? []];
        set
        {
            while (value.Count < AccessorySlots) value.Add(Nothing);
            _idAccessoryNew = value;
        }
    }

    public List<int> IdAccessoryBackup
    {
        get => [.. IdAccessory];
        set => IdAccessory = [.. value ?? []];
    }

    /// <summary>-1 for none.</summary>
    int ActiveSkin
    {
        get => isActiveSkin ? activeSkinId : Nothing;
        set => (activeSkinId, isActiveSkin) = (value, value >= 0);
    }

    static List<int> Bare() => [Nothing, Nothing, Nothing];
}
