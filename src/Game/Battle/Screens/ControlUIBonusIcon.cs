/*
 * Turns the icons of a prefab on and off to match the bonuses of a battle. Create makes the strip
 * and finds its parts at once, so the other methods can be used as soon as it returns. SetIcons
 * then reads the ratios, power-ups and accessories from the running battle, while OnOffBonusUI
 * switches the icons of bonuses that come and go.
 */
using static Game.TypeBonusInMap;

namespace Game;

/// <summary>The strip of what helps the hero in this battle. Its parts are found by their names.</summary>
public class ControlUIBonusIcon : Component
{
    const int Accessories = 3, IdAndLevel = 2;

    Picture textureIconXP = null!, textureIconGold = null!;
    SceneObject iconXP = null!, iconGold = null!, iconDef = null!, iconAtk = null!, iconSpeed = null!;
    SceneObject iconPowerAtk = null!, iconPowerDef = null!, iconPowerHp = null!, iconPowerAtkSpeed = null!;
    Picture[] iconAccessories = [];

    public static ControlUIBonusIcon Create(SceneObject parent)
    {
        var strip = Assets.Make("Prefabs/UIBonusIcon", parent)!.Get<ControlUIBonusIcon>()!;
        strip.FindParts();
        return strip;
    }

    // Not in a hook: a battle may ask before its screen is alive.
    void FindParts()
    {
        iconXP = Part("XpIcon");
        iconGold = Part("GoldIcon");
        textureIconXP = Part("XpIcon/XpIcon/multi").Get<Picture>()!;
        textureIconGold = Part("GoldIcon/GoldIcon/multi").Get<Picture>()!;
        iconPowerAtk = Part("Power1Icon");
        iconPowerDef = Part("Power2Icon");
        iconPowerHp = Part("Power3Icon");
        iconPowerAtkSpeed = Part("Power4Icon");
        iconDef = Part("DefIcon");
        iconAtk = Part("AttackIcon");
        iconSpeed = Part("SpeedIcon");
        // Names count from 1 and the array from 0: index 0 holds Accessory1.
        iconAccessories = [.. Enumerable.Range(1, Accessories).Select(i => Part($"Accessory{i}").Get<Picture>()!)];
    }

    /// <summary>
    /// The path must match the names in the prefab. The mark at the end only quiets the compiler,
    /// so a part that isn't found fails where it is first used.
    /// </summary>
    SceneObject Part(string path) => Object.Child(path)!;

    public void SetIcons()
    {
        var battle = ManagerModeBase.Instance;
        if (battle.ratioExp > 1) SetExp(battle.ratioExp);
        if (battle.ratioGold > 1) SetGold(battle.ratioGold);
        else iconGold.On = false;
        SetPower(battle.dataPowerUp);
        SetAccessory(battle.dataHero.al);
    }

    /// <summary>Twice the experience is sold as x3.</summary>
    public void SetExp(int ratio) => Multiply(iconXP, textureIconXP, ratio == 2 ? "x3" : "x5");

    /// <summary>
    /// Any ratio but 2 shows x3; SetIcons calls this only for ratios above 1.
    /// </summary>
    public void SetGold(int ratio) => Multiply(iconGold, textureIconGold, ratio == 2 ? "x2" : "x3");

    static void Multiply(SceneObject icon, Picture picture, string name)
    {
        icon.On = true;
        picture.Sprite = name;
    }

    public void SetPower(List<int> powerUps)
    {
        // Only turns icons on, so those of an earlier call stay lit. An unknown id is logged and
        // the rest still get their turn.
        foreach (var id in powerUps)
            if (IconOf(id) is { } icon) icon.On = true;
            else Log.Error($"Type Power Up is not exist: {id}");
    }

    /// <summary>
    /// The ids don't follow the numbers in the prefab: 1 is Power3Icon, 2 is Power4Icon and 3 is
    /// Power2Icon.
    /// </summary>
    SceneObject? IconOf(int powerUp) => powerUp switch
    {
        0 => iconPowerAtk,
        1 => iconPowerHp,
        2 => iconPowerAtkSpeed,
        3 => iconPowerDef,
        _ => null,
    };

    /// <param name="worn">The id of each, then its level.</param>
    public void SetAccessory(List<int> worn)
    {
        for (var i = 0; i < iconAccessories.Length; i++)
        {
            // Two numbers make one accessory: a list of 4 shows slots 0 and 1, read from places 0
            // and 2, and hides slot 2. An odd number left over is ignored.
            var shown = i < worn.Count / IdAndLevel;
            iconAccessories[i].Object.On = shown;
            if (!shown) continue;
            iconAccessories[i].Sprite = AccessoriesHelper.GetItemData(TypeResources.Accessory, worn[i * IdAndLevel])?.spriteName ?? "";
        }
    }

    public void OnOffBonusUI(TypeBonusInMap kind, bool on)
    {
        // HP has no icon here, so it falls to null and nothing is switched.
        if (kind switch { Def => iconDef, Speed => iconSpeed, Atk => iconAtk, _ => null } is { } icon) icon.On = on;
    }

    /// <summary>For the side of the opponent: the strip is mirrored, its pictures are not.</summary>
    public void Reverse()
    {
        SceneObject[] icons =
        [
            iconXP, iconGold, iconDef, iconAtk, iconSpeed,
            iconPowerAtk, iconPowerDef, iconPowerHp, iconPowerAtkSpeed,
            textureIconXP.Object, textureIconGold.Object,
            .. iconAccessories.Select(icon => icon.Object),
        ];
        // The scale is set, not multiplied, so a second call doesn't turn them back.
        foreach (var icon in icons) icon.Scale = new(-1, 1, 1);
    }
}
