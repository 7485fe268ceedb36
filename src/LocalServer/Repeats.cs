namespace LocalServer;

/// <summary>The letters that have been counted. If an answer got lost, the letter comes again and changes nothing.</summary>
sealed class Repeats
{
    const int Most = 200;

    public List<string> marks = [];

    static Repeats Now => Book<Repeats>.Page;

    public static bool Has(string mark) => mark != "" && Now.marks.Contains(mark);

    public static void Note(string mark)
    {
        if (mark == "") return;
        if (Now.marks.Count >= Most) Now.marks.RemoveAt(0);
        Now.marks.Add(mark);
    }
}
