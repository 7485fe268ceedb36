namespace Game;

/// <summary>An id and a counter of a live event.</summary>
[Short("i=id v=value")]
public class ValueObject
{
    public int id, value;

    ValueObject() { }

    public ValueObject(int id, int value) => (this.id, this.value) = (id, value);
}
