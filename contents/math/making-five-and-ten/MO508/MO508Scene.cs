namespace Tovana.Contents.Math.MO508;

/// <summary>Fish from a shop and from the sea get a bowl; then bugs go home in the evening, from light to dark.</summary>
public sealed class MO508Scene : Lecture
{
    private static readonly (FishTable Table, string Task)[] s_tables =
    [
        (new(Backdrops.Shop, Color.Rgb(0x8FB8E0), Cast.Rudov, ["green fish", "fish"], [3, 1]), MO508_SoundKey.kr_mo508_na3_01),
        (new(Backdrops.Beach, Color.Rgb(0xE9A15B), Cast.Rudov, ["pink fish", "purple fish"], [2, 3]), MO508_SoundKey.kr_m_2na_27_01),
    ];

    private static readonly (BugMeadow Meadow, string Task, string Home)[] s_meadows =
    [
        (new(Backdrops.CropField, Colors.Orange, BugKind.Ant, (BugKind.Ant, 2), (BugKind.Ladybug, 4), (BugKind.Ant, 3), (BugKind.Butterfly, 1)), MO508_SoundKey.kr_m_2na_32_02, MO508_SoundKey.kr_mo508_na3_04),
        (new(Backdrops.Park.At(Daytime.Evening), Colors.Purple, BugKind.Butterfly, (BugKind.Dragonfly, 2), (BugKind.Butterfly, 1), (BugKind.Ant, 3), (BugKind.Butterfly, 4)), MO508_SoundKey.Butterflies, MO508_SoundKey.kr_m_na_132_01),
        (new(Backdrops.Meadow.At(Daytime.Night), Colors.Red, BugKind.Ladybug, (BugKind.Ladybug, 4), (BugKind.Ladybug, 2), (BugKind.Dragonfly, 3), (BugKind.Ant, 5)), MO508_SoundKey.Ladybugs, MO508_SoundKey.kr_m_na_134_01),
    ];

    public override IEnumerable<int> Numbers => [1, 2, 3, 4, 5];

    public override IEnumerable<string> Sums => [.. s_tables.Select(static round => round.Table.Sum), .. s_meadows.Select(static round => round.Meadow.Sum)];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xB5E3D8));
        foreach (var (table, task) in s_tables)
            scene.Stage<MO508_Type1>(stage =>
            {
                table.AddTo(stage);
                stage.task = task;
            });
        foreach (var (meadow, task, home) in s_meadows)
            scene.Stage<MO508_Type2>(stage =>
            {
                meadow.AddTo(stage);
                (stage.task, stage.home) = (task, home);
            });
    }
}
