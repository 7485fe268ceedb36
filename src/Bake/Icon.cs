/*
 * Draws one SVG at several sizes, encodes each as PNG and wraps them in the container that the
 * output's ending asks for. Write makes the pictures once and then hands a fitting selection to
 * WriteForWindows or WriteForMac. Both formats state lengths ahead of the data, so the PNGs must
 * be finished before the first byte is written.
 */
using System.Buffers.Binary;
using System.Text;

namespace Bake;

/// <summary>The program's icon for Windows (.ico) or macOS (.icns): one drawing in each size that desktops ask for.</summary>
static class Icon
{
    /// <summary>Sizes with the names that macOS gives them.</summary>
    static readonly (int Size, string Name)[] Sizes = [(16, "icp4"), (32, "icp5"), (48, ""), (64, "icp6"), (128, "ic07"), (256, "ic08"), (512, "ic09")];

    const int LargestOnWindows = 256, WindowsHeader = 6, WindowsEntry = 16, Header = 8;

    public static void Write(string drawing, string output)
    {
        var source = new Source(Path.GetDirectoryName(drawing)!, drawing);
        var pictures = Sizes.Select(size => (size.Size, size.Name, Png: Draw(source, size.Size))).ToList();
        using var to = new BinaryWriter(File.Create(output));
        // Sizes without a macOS name are left out here; any other ending gets the Windows format.
        if (output.EndsWith(".icns")) WriteForMac(to, pictures.FindAll(picture => picture.Name != ""));
        else WriteForWindows(to, pictures.FindAll(picture => picture.Size <= LargestOnWindows));
    }

    static byte[] Draw(Source source, int size)
    {
        // The width alone sets the scale, and the height follows the view: a square view 64 wide
        // is drawn at scale 8 for size 512.
        using var pixels = source.Draw(null, source.View, size / source.View.Width);
        using var png = pixels.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }

    static void WriteForWindows(BinaryWriter to, List<(int Size, string Name, byte[] Png)> pictures)
    {
        to.Write([0, 0, 1, 0, (byte)pictures.Count, 0]);
        // Pictures follow the header and the whole table, so with six of them the first begins at
        // 6 + 16 * 6 = 102.
        var place = WindowsHeader + WindowsEntry * pictures.Count;
        foreach (var (size, _, png) in pictures)
        {
            var side = (byte)size;      // 256 is told as 0
            to.Write([side, side, 0, 0, 1, 0, 32, 0]);
            to.Write(png.Length);
            to.Write(place);
            place += png.Length;
        }
        foreach (var picture in pictures) to.Write(picture.Png);
    }

    static void WriteForMac(BinaryWriter to, List<(int Size, string Name, byte[] Png)> pictures)
    {
        // Lengths include their own header, and Begin adds the outer one: PNGs of 100 and 200
        // bytes give 108 + 208 + 8 = 324.
        Begin("icns", pictures.Sum(static picture => Header + picture.Png.Length));
        foreach (var (_, name, png) in pictures)
        {
            Begin(name, png.Length);
            to.Write(png);
        }

        void Begin(string name, int length)
        {
            to.Write(Encoding.ASCII.GetBytes(name));
            // BinaryWriter puts the low byte first, but this format wants the high byte first.
            to.Write(BinaryPrimitives.ReverseEndianness(Header + length));
        }
    }
}
