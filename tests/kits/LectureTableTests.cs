using EditorTool.ProjectManage;
using Tovana.Modules.Common.Selk;

namespace Tovana.Kits.Tests;

/// <summary>Tables are there before the lecture begins, and a missing one holds up nobody.</summary>
public sealed class LectureTableTests : GameTests
{
    private const string Address = "ZZ104/steps";

    public LectureTableTests()
    {
        AssetReferenceLoadManager.Initialize();
        Game.Assets.Add<BaseLectureTable>(Address, static () => new Steps { Count = 5 });
        Game.Assets.Add(Address, static () => new Steps { Count = 7 });
        Game.Assets.Add<object>("one", static () => new Steps { Count = 1 });
        Game.Assets.Add<object>("two", static () => new Steps { Count = 2 });
    }

    [Theory]
    [InlineData(Address, 5)]
    [InlineData("nothing", null)]
    public void TheLecturesTableIsHandedOver(string address, int? count)
    {
        var node = new Node("lecture");
        var share = node.Add<CodingShareDataBase>();
        var loader = node.Add<MonoCodingLectureTableLoader>(loader => loader.refTable = new(address));
        End(loader.Load("ZZ104"));
        Assert.Equal(count, share.GetLectureTable<Steps>()?.Count);
        Assert.Null(share.GetLectureTable<Words>());
    }

    [Fact]
    public void OneTableOfEachKindIsKept()
    {
        var tables = new Node("tables").Add<ContentsTableManager>(static tables => tables.assetRefTables = [new("one"), new("two"), new(""), new("nothing")]);
        var asked = tables.RegisterTableType<Steps>();
        Assert.False(tables.CompleteLoadSerializeTable.CurrentValue);
        End(asked);
        Assert.True(tables.CompleteLoadSerializeTable.CurrentValue);
        Assert.Equal(1, tables.GetTable<Steps>()!.Count);
        End(tables.RegisterTableType<Words>());
        Assert.Null(tables.GetTable<Words>());

        var empty = new Node("empty").Add<ContentsTableManager>();
        End(empty.RegisterTableType<Steps>());
        Assert.Equal(7, empty.GetTable<Steps>()!.Count);
    }

    [Fact]
    public void TwoVersionsOfATableAreToldApartRowByRow()
    {
        static List<LectureBasicData> Table(string rows) => [.. rows.Split(' ').Select(static row => new LectureBasicData { lectureCode = row[..1], name = row[1..] })];

        var (before, after) = (Table("A1 B1 C1"), Table("D1 C2 A1"));
        var changes = new DataListDiffer<LectureBasicData>().GenerateDiffInfo(before, after);
        Assert.Equal(["D", "B"], [.. changes.added, .. changes.removed]);
        Assert.Equal([(before[2], after[1])], changes.updated);
        Assert.False(new DataListDiffer<LectureBasicData>().GenerateDiffInfo(before, Table("C1 B1 A1")).IsChanged);
    }

    [Address(Address)]
    private sealed class Steps : BaseLectureTable
    {
        public int Count { get; init; }
    }

    private sealed class Words : BaseLectureTable;
}
