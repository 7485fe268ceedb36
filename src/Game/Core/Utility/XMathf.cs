namespace Game;

public static class XMathf
{
    /// <summary>In any case of letters. An unknown name is logged and gives the zero value.</summary>
    public static T ParseEnum<T>(string text) where T : struct, Enum
    {
        try
        {
            return Enum.Parse<T>(text, ignoreCase: true);
        }
        catch (Exception error) when (error is ArgumentException or OverflowException)
        {
            Log.Error(error.Message);
            return default;
        }
    }

    public static byte ToByte(float share) => (byte)(Math.Clamp(share, 0, 1) * 255);

    public static string ToRGBHex(Colour colour) => $"{ToByte(colour.R):X2}{ToByte(colour.G):X2}{ToByte(colour.B):X2}";

    /// <summary>Colours a part of a label's text.</summary>
    public static string ToLabelColorFormat(string text, Colour colour) => ToLabelColorFormat(text, ToRGBHex(colour));

    public static string ToLabelColorFormat(string text, string hex) => $"[{hex}]{text}[-]";
}
