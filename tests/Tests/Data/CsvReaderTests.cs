/// <summary>
/// Feeds small tables as text to CSVReader and CSVHelper and compares what comes out. Rows and
/// Columns flatten the results of Read and ReadPro into one string, so each case is an input beside
/// its expected output. The later tests pass rows from Read on to getListGroupCSV, or to Record,
/// which fills an Item.
/// </summary>
public class CsvReaderTests
{
    static TextAsset Text(string text) => new("Table", text);

    static string Rows(string text) =>
        string.Join(" ", CSVReader.Read(Text(text)).Select(row => "{" + string.Join(" ", row.Select(cell => $"{cell.Key}:{cell.Value}")) + "}"));

    static string Columns(string text) =>
        string.Join(" ", CSVReader.ReadPro(Text(text)).Select(column => $"{column.Key}:[{string.Join(";", column.Value)}]"));

    /// <summary>
    /// An empty cell leaves its key out of the row, and a row left with no cells is dropped. A bar
    /// becomes a comma, and of two columns with one name the later wins.
    /// </summary>
    [Theory]
    [InlineData("a,b", "")]
    [InlineData("a,b\r\n1,2", "{a:1 b:2}")]
    [InlineData("a,b\n\r1,2\r3,4", "{a:1 b:2} {a:3 b:4}")]
    [InlineData("a,b,c\n,,\n\n1,2,3", "{a:1 b:2 c:3}")]
    [InlineData("a\n\"x|y\"\n\"\"q\"\"\n q ", "{a:x,y} {a:q} {a: q }")]
    [InlineData("a,b\n1,2,3\n4", "{a:1 b:2} {a:4}")]
    [InlineData("id,id\n1,2", "{id:2}")]
    public void Rows_hold_cells_by_header(string text, string rows) => Assert.Equal(rows, Rows(text));

    /// <summary>
    /// With id twice, the first row gives 1 and 2, the blank line an empty cell, the last row 4.
    /// The column without a header is left out.
    /// </summary>
    [Theory]
    [InlineData("a,b", "")]
    [InlineData("a,b,c\n,,", "a:[] b:[] c:[]")]
    [InlineData("id,id,\n1,2,3\n\n4", "id:[1;2;;4]")]
    public void Columns_hold_all_cells(string text, string columns) => Assert.Equal(columns, Columns(text));

    /// <summary>
    /// A row without a pack joins the group before it, or the first one if none has begun. A 5
    /// after a 7 opens a new group.
    /// </summary>
    [Theory]
    [InlineData("1,a 1,b 2,c 2,d", "ab cd")]
    [InlineData("5,a ,b 5,c 7,d ,e 5,f", "abc de f")]
    [InlineData(",a 3,b", "ab")]
    public void Rows_are_grouped_where_the_value_changes(string rows, string groups) => Assert.Equal(groups, string.Join(' ',
        CSVHelper.getListGroupCSV(CSVReader.Read(Text("pack,row\n" + rows.Replace(' ', '\n'))), "pack")
            .Select(group => string.Concat(group.Select(row => row["row"])))));

    [Fact]
    public void Rows_without_any_group_are_a_mistake() => Assert.Contains("result must not null",
        Assert.Throws<FormatException>(() => CSVHelper.getListGroupCSV(CSVReader.Read(Text("pack,row\n,a")), "pack")).Message);

    public class Item
    {
        public string name = "";
        [Column("gold")] public int price;
        public float share;
        public SkillType type;
        public int[] next = [];
    }

    [Fact]
    public void A_record_takes_its_fields_from_the_columns()
    {
        var item = CSVReader.Read(Text("next,type,gold,name,share\n2|3,Passive,-5,x y,0.25"))[0].Record<Item>();
        Assert.Equal(("x y", -5, 0.25f, SkillType.Passive, "2 3"), (item.name, item.price, item.share, item.type, string.Join(' ', item.next)));
    }

    [Theory]
    [InlineData("name,gold,share,type\nx,1,1,Active", "next")]
    [InlineData("name,gold,share,type,next\n\n\nx,1.5,1,Active,1", "Table, line 4, column gold: \"1.5\"")]
    [InlineData("name,gold,share,type,next\nx,1,one,Active,1", "Table, line 2, column share: \"one\"")]
    [InlineData("name,gold,share,type,next\nx,1,1,9,1", "column type: \"9\"")]
    public void A_bad_cell_is_named(string text, string complaint) =>
        Assert.Contains(complaint, Assert.Throws<FormatException>(() => CSVReader.Read(Text(text))[0].Record<Item>()).Message);
}
