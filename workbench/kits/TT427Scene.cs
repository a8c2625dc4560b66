/*
 * Shows two ways to load a lecture table and read it back by type. Each piece first registers a
 * maker for the table under the same address, then loads it at the press of a button and reads the
 * count only after the await. The counts differ, 5 and 7, so the text tells which maker was used.
 */
namespace Tovana.SchoolDebug.Kits;

public sealed class TT427Scene : KitScene
{
    private const string Address = "TT427/table";

    public override string Title => "Tables of lectures, loaded and kept";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("MonoCodingLectureTableLoader", static stage => ShowLoader(stage)),
        ("ContentsTableManager", static stage => ShowManager(stage)),
    ];

    private static void ShowLoader(KitStage stage)
    {
        // Registered as BaseLectureTable, whereas the manager's piece registers the same address
        // as Steps.
        stage.Game.Assets.Add<BaseLectureTable>(Address, static () => new Steps { LectureCode = "TT427", Count = 5 });
        var share = stage.Table.Add<CodingShareDataBase>();
        var loader = stage.Table.Add<MonoCodingLectureTableLoader>(static loader => loader.refTable = new(Address));
        stage.Text = "No table is loaded.";
        stage.Button("load", () => Load().Forget());

        async Task Load()
        {
            await loader.Load("TT427");
            stage.Text = $"The table of {share.GetLectureTable<Steps>()!.LectureCode} says {share.GetLectureTable<Steps>()!.Count} steps.";
        }
    }

    private static void ShowManager(KitStage stage)
    {
        stage.Game.Assets.Add(Address, static () => new Steps { Count = 7 });
        var tables = stage.Table.Add<ContentsTableManager>();
        stage.Text = "No table is kept.";
        stage.Button("ask for the table of steps", () => Load().Forget());

        async Task Load()
        {
            await tables.RegisterTableType<Steps>();
            stage.Text = $"The table that is kept says {tables.GetTable<Steps>()!.Count} steps.";
        }
    }

    /// <summary>
    /// RegisterTableType is given only the type, so the address is carried by this attribute.
    /// </summary>
    [Address(Address)]
    private sealed class Steps : BaseLectureTable
    {
        public int Count { get; init; }
    }
}
