/*
 * Draws the living particles between the last two steps, sized and tinted by age, as sprites or,
 * without a region, as soft spots.
 */
using System.Numerics;

namespace Engine;

public partial class Particles
{
    internal override IEnumerable<Atlas> Atlases => Atlas is { } own ? [own] : [];

    protected internal override void Draw(Painter painter)
    {
        var region = Atlas?.Find(Sprite);
        // Bear has already put places into the scene; the object's own transform would move them
        // twice.
        painter.ToScreen = painter.SceneToScreen;
        var (unit, glow) = (ArtInScene, Image.Glow);
        // Advance moved each place by its present speed, so this steps back exactly: a 0.02 s step
        // at share 0.25 gives 0.015 s.
        var late = lastStep * (1 - painter.Share);
        foreach (ref readonly var one in Living)
        {
            var share = one.Age / one.Life;
            var size = one.Size * (1 + (EndSize - 1) * share) * unit;
            var place = one.Place - one.Speed * late;
            var colour = Colour * Colour.Mix(Colour.White, EndColour, share * share);
            if (region == null)
            {
                var half = new Vector2(size / 2);
                painter.Stretch(glow, new(0, 0, glow.Width, glow.Height), place - half, place + half, colour);
                continue;
            }
            // Width alone sets the scale, which keeps the region's proportions.
            var turned = Matrix3x2.CreateScale(size / region.Size.X) * Matrix3x2.CreateRotation(one.Turn * Geometry.Degree);
            painter.Sprite(region, turned * Matrix3x2.CreateTranslation(place), colour);
        }
    }
}
