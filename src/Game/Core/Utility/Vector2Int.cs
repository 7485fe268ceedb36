/*
 * Holds two whole numbers as a mutable value; equality compares both, and 3 and 4 print as "3,4".
 */
namespace Game;

public record struct Vector2Int
{
    public int x, y;

    public Vector2Int(int x, int y) => (this.x, this.y) = (x, y);

    /// <summary>Cuts the fractions off.</summary>
    public Vector2Int(float x, float y) : this((int)x, (int)y) { }

    public override readonly string ToString() => $"{x},{y}";
}
