/// <summary>
/// Holds one empty test, which passes whenever it is run.
/// </summary>
public class A { [Fact] public void B() {} }
