namespace Game;

/// <summary>Dresses a hero's figure: in a costume, or in the looks of his gear.</summary>
public sealed partial class SkinPlayer : Component
{
    const int Nothing = -1;

    public int heroId;

    /// <summary>The clips for a victory and a defeat; he plays any one of them.</summary>
    public string[] victory = ["victory"], lose = ["lose"];

    /// <summary>The costume that is shown, -1 for none.</summary>
    public int SkinId { get; private set; } = Nothing;

    static EquipmentCollection Gear => ObjectDataManager.Instance.equipmentCollection;

    /// <summary>The levels of his gear, and the looks that were chosen apart from it, or -1.</summary>
    public void UpdateInfoSkinNew2(int levelWeapon, int levelArmor, bool isActiveSkin, int skinId, int levelWeaponMix, int levelArmorMix)
    {
        Object.On = true;
        var costume = isActiveSkin ? Costume(skinId) : null;
        SkinId = costume?.id ?? Nothing;
        if (costume != null) Wear(costume.animationSkinName);
        else Wear(Link(Gear.GetWeapon(heroId), levelWeapon, levelWeaponMix), Link(Gear.GetArmor(heroId), levelArmor, levelArmorMix));
    }

    public void UpdateInfoSkin(int levelWeapon, int levelArmor, bool isActiveSkin, int skinId) =>
        UpdateInfoSkinNew2(levelWeapon, levelArmor, isActiveSkin, skinId, Nothing, Nothing);

    /// <summary>An unknown one is said in the log and gives the hero's first.</summary>
    SkinData? Costume(int id)
    {
        if (ObjectDataManager.Instance.GetSkinData(heroId, id) is { } costume) return costume;
        Log.Error($"miss skin hero {heroId}.{id}");
        return ObjectDataManager.Instance.GetListSkinData(heroId).FirstOrDefault();
    }

    static string Link(Equipment? looks, int level, int chosen) =>
        looks?.GetLinkSkeleton(chosen != Nothing ? chosen : Gear.GetDataLevel(level).IconId) ?? "";

    /// <summary>"" is as he is drawn. Where two have the same part, the later wins.</summary>
    void Wear(params ReadOnlySpan<string> skins)
    {
        var (figure, look) = (Get<Figure>()!, new Skin(string.Join(' ', skins)));
        foreach (var skin in skins)
            if (skin != "" && figure.FindSkin(skin) is { } part) look.Add(part);
        figure.Wear(look);
    }

    public void PlayVictory() => Cheer(victory);
    public void PlayLose() => Cheer(lose);

    /// <summary>Holds his weapon before him, whatever he does meanwhile.</summary>
    public void ShowGear()
    {
        const int acts = 1;
        const string clip = "show_gear";
        var figure = Get<Figure>()!;
        var shown = figure.Play(acts, clip);
        After(figure.Length(clip), () => figure.Clear(shown), real: true);
    }

    void Cheer(string[] clips) => Get<Figure>()!.Play(0, Dice.Pick(clips), loop: true);
}
