using System.Globalization;

namespace Game;

/// <summary>Tells what happened to a fighter: a text that pops up, rises and fades. Recycled by the pool.</summary>
public partial class TextHPLost : Component
{
    public Label text = null!;

    /// <summary>Seconds that it floats, and units a second that it flies at first.</summary>
    public float time = 0.6f, speed = 4;

    public NumberInk colorDefaut, colorCrit, colorHP, colorHpPosition, colorDodge, colorMultiDamage;

    /// <summary>What the player's hero loses, plain and critical.</summary>
    public NumberInk colorOwn, colorOwnCrit;

    /// <summary>The scale of what must not be missed.</summary>
    public Vector3 scaleDefaute = new(2);

    const float MultiScale = 1.5f;

    /// <param name="isOwn">The player's hero has lost it. What missed him looks like any other miss.</param>
    public void ShowHP(int value, bool isCrit, bool isOwn = false)
    {
        isCrit &= value != 0;
        var (plain, crit) = isOwn && value != 0 ? (colorOwn, colorOwnCrit) : (colorDefaut, colorCrit);
        Show(Number(value), isCrit ? crit : plain, isCrit ? scaleDefaute : Vector3.One, isDamage: true, isCrit);
    }

    /// <summary>Damage that comes again and again.</summary>
    public void ShowPossion(int value, bool isCrit) =>
        Show(Number(value), isCrit ? colorHpPosition : colorDefaut, scaleDefaute, isDamage: true, isCrit && value != 0);

    public void ShowHPGain(int value) => Show(value.ToString(CultureInfo.InvariantCulture), colorHP, Vector3.One);

    public void ShowMultiDamage(float value) => Show(Factor(value), colorMultiDamage, new(MultiScale));

    public void ShowDodge() => Show(Word("battle_dodge", "Dodge"), colorDodge, Vector3.One);

    public void ShowPowerBuff() => Show(Word("battle_power_up", "Power Up"), colorDodge, Vector3.One);

    static string Number(int value) => value == 0 ? Word("battle_miss", "Miss") : value.ToString(CultureInfo.InvariantCulture);

    /// <summary>In the player's language, as far as it has the text.</summary>
    static string Word(string key, string english)
    {
        var text = Localize.GetLocalizedString(key);
        return text == "" ? english : text;
    }

    /// <summary>Whole, or with one decimal where that says more.</summary>
    static string Factor(float value)
    {
        var plain = value.ToString(CultureInfo.InvariantCulture);
        var whole = !plain.Contains('.') || plain.Contains(".0") || plain.Contains(".99");
        return "x" + (whole ? MathF.Round(value) : value).ToString(whole ? "" : "0.0", CultureInfo.InvariantCulture);
    }

    public void Despawn() => SmartPool.Despawn(Object);
}
