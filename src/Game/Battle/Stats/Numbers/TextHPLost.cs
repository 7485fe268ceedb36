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

    /// <summary>Whose health it tells of, as long as more may be added.</summary>
    public StatController? loser;

    /// <summary>Hits so close together are one number.</summary>
    const float SumTime = 0.3f;

    int sum;
    bool isOwn, isBlow;

    /// <param name="isOwn">The player's hero has lost it. What missed him looks like any other miss.</param>
    /// <param name="side">Where it flies: -1 left, 1 right, 0 anywhere.</param>
    /// <param name="isBlow">Else a poison or the like, which must not look like a weak blow.</param>
    public void ShowHP(int value, bool isCrit, bool isOwn = false, int side = 0, bool isBlow = true)
    {
        (sum, this.isOwn, this.isBlow) = (value, isOwn, isBlow);
        isCrit &= value != 0;
        Show(Number(value), InkOf(isCrit), isCrit ? scaleDefaute : Vector3.One, isDamage: true, isCrit, side);
    }

    /// <summary>Adds a hit to the number that is shown, if that is recent. One critical hit makes the sum critical, one blow a blow's.</summary>
    public bool TryAdd(StatController to, int value, bool isCrit, bool isBlow)
    {
        if (loser != to || !Shown || shownFor >= SumTime || value == 0 != (sum == 0)) return false;
        sum += value;
        crit |= isCrit;
        this.isBlow |= isBlow;
        Grow(Number(sum), InkOf(crit), crit ? scaleDefaute : Vector3.One);
        return true;
    }

    NumberInk InkOf(bool isCrit) => isOwn && sum != 0
        ? isCrit ? colorOwnCrit : colorOwn
        : isCrit ? colorCrit
        : isBlow || sum == 0 ? colorDefaut : colorHpPosition;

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
        var text = Localize.Text(key);
        return text == "" ? english : text;
    }

    /// <summary>Whole, or with one decimal where that says more.</summary>
    static string Factor(float value)
    {
        var plain = value.ToString(CultureInfo.InvariantCulture);
        var whole = !plain.Contains('.') || plain.Contains(".0") || plain.Contains(".99");
        return "x" + (whole ? MathF.Round(value) : value).ToString(whole ? "" : "0.0", Writing.Culture);
    }

    public void Despawn() => SmartPool.Despawn(Object);
}
