/*
 * Lays out four pieces of gear and a row of jewels, and puts the given InfoItem on the result,
 * with its pictures and level labels filled in.
 */
using static Content.Kit;

namespace Content;

/// <summary>What a hero wears: his gear, and below it his jewels.</summary>
static class WornItems
{
    const int Jewels = 3;

    public static SceneObject Build(InfoItem worn)
    {
        // The array has to exist before the row is built, since each Jewel call writes its picture
        // straight into one element.
        worn.accessories = new Picture[Jewels];
        var gear = Row(8, Piece(worn.weapon, "sword"), Piece(worn.armor, "armour"), Piece(worn.ring, "ring"), Piece(worn.vong, "amulet"));
        return Column(8, gear, Row(8, [.. Enumerable.Range(0, Jewels).Select(place => Jewel(out worn.accessories[place]))])).With(worn);
    }

    static SceneObject Piece(ItemUpdradeSelect piece, string icon) => Card(66, 74,
        Image(out piece.image, icon, 46, 46).At(0, 10),
        Text(out piece.level, "", TextStyle.Count.Sized(16), width: 60, height: 20).At(0, -23));

    static SceneObject Jewel(out Picture icon)
    {
        var place = EmptySlot(58);
        place.Add(Image(out icon, "", 46, 46));
        return place;
    }
}
