namespace Game;

public record struct Vector2Int
{
    public int x, y;

    public Vector2Int(int x, int y) => (this.x, this.y) = (x, y);

    /// Cuts the fractions off.
    public Vector2Int(float x, float y) : this((int)x, (int)y) { }

    public override readonly string ToString() => $"{x},{y}";
}
