/*
 * Holds the looks that texts share, as records that can't be changed after they are made. Sized
 * and In return altered copies, so a change for one text leaves the shared style as it was.
 */
namespace Content;

/// <summary>How a text looks.</summary>
public sealed record TextStyle(float Size, Colour Colour, float Edge = 0, bool Wide = false)
{
    /// <summary>
    /// Keep these above the styles: static fields are set in the order they are written, and a
    /// style made earlier would get a colour not yet set.
    /// </summary>
    static readonly Colour White = Colour.White, Gold = Colour.Of(0xffd95e), Brown = Colour.Of(0x5a2a12), Pale = Colour.Of(0xa9c4f5);

    /// <summary>What is written smaller can't be read from a chair.</summary>
    public const float Smallest = 14;

    public static readonly TextStyle
        Title = new(32, Brown, Wide: true),
        Button = new(24, White, 2.5f),
        BigButton = new(36, White, 3.5f, Wide: true),
        Heading = new(24, Gold, 2.5f),
        Body = new(20, White),
        Small = new(17, Pale),
        Number = new(23, White),
        Count = new(17, White, 2.5f),
        Key = new(19, Brown),
        Caption = new(19, White, 2.5f),
        TabChosen = new(21, Brown),
        Tab = new(21, Pale),
        Clock = new(34, White, Wide: true),
        Gain = new(20, Colour.Of(0x9df27a)),
        Loss = new(20, Tints.Lacking),
        Reward = new(28, Gold, 3, Wide: true),
        Notice = new(24, White, 3),
        Warning = new(24, Colour.Of(0xffa25e), 3);

    public TextStyle Sized(float size) => this with { Size = size };
    /// <summary>
    /// Can be chained, as in Caption.Sized(15).In(0xffd95e), which keeps the edge of Caption.
    /// </summary>
    public TextStyle In(int colour) => this with { Colour = Colour.Of(colour) };
}
