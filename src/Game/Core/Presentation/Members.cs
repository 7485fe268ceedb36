/*
 * Gives premium tiers their translated names and their colours. GetMemberStringAndColor joins the
 * two for labels, while Tints mixes the same colours with white for names on windows.
 */
namespace Game;

public static partial class UtilityGame
{
    /// <summary>
    /// A value without a case shows its enum name, untranslated.
    /// </summary>
    public static string GetLocalizeMember(TypePremiumUser member) => member switch
    {
        TypePremiumUser.None => Text("none_member"),
        TypePremiumUser.Gold => Text("gold_member"),
        TypePremiumUser.Platium => Text("platium_member"),
        TypePremiumUser.Diamond => Text("diamond_member"),
        TypePremiumUser.Luxury => Text("luxury_member"),
        TypePremiumUser.Supreme => Text("supreme_member"),
        TypePremiumUser.BigBoss => Text("big_boss"),
        _ => member.ToString(),
    };

    /// <summary>The tier's name in its colour, for labels.</summary>
    public static string GetMemberStringAndColor(TypePremiumUser member) =>
        ColourOf(member) is { } hex ? XMathf.ToLabelColorFormat(GetLocalizeMember(member), hex) : member.ToString();

    /// <summary>
    /// RRGGBBAA without a prefix. Null means that the tier has no colour, as with None:
    /// GetMemberStringAndColor then returns the bare enum name, and Tints.OfName white.
    /// </summary>
    internal static string? ColourOf(TypePremiumUser member) => member switch
    {
        TypePremiumUser.Gold => "FCFF27FF",
        TypePremiumUser.Platium => "58FF17FF",
        TypePremiumUser.Diamond => "FF06D9FF",
        TypePremiumUser.Luxury => "515EFFFF",
        TypePremiumUser.Supreme => "FF4F00FF",
        TypePremiumUser.BigBoss => "FD0F0FFF",
        _ => null,
    };
}
