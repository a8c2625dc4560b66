namespace Tovana.Contents.Math.MN606;

/// <summary>Five streets in which one house is missing, or two.</summary>
public sealed class MN606Scene : GapScene
{
    private static readonly MapNumbers s_houses = new(First: 1, Rows: 2);
    private static readonly int[] s_upper = [.. Enumerable.Range(2, 7)], s_lower = [.. Enumerable.Range(12, 7)];

    /// <summary>What is offered beside the right number.</summary>
    private static readonly int[] s_toSeven = [.. Enumerable.Range(1, 7)], s_toEight = s_upper, s_toSeventeen = [.. Enumerable.Range(9, 9)];

    protected override Color Cover => Color.Rgb(0xF9D58B);

    protected override IReadOnlyList<Gap> Gaps => field ??=
    [
        new(new Streets(Color.Rgb(0x86CFC0), "palm tree", "hibiscus"), s_houses, [0], s_upper, BeginsAbove: true) { Others = s_toSeven },
        new(new Streets(Color.Rgb(0xA6D88A), "deciduous tree", "sunflower"), s_houses, [1], s_upper) { Others = s_toEight },
        new(new Streets(Color.Rgb(0xEBC98A), "cactus", "potted plant"), s_houses, [-1], s_lower) { Others = s_toSeventeen },
        new(new Streets(Color.Rgb(0xD3E3F2), "evergreen tree", "snowman"), s_houses, [-1, 1], s_lower) { Others = s_toSeventeen },
        new(new Streets(Color.Rgb(0xC9C56B), "deciduous tree", "mushroom"), s_houses, [-1, 1], s_lower) { Others = s_toSeventeen },
    ];

    protected override (string Line, bool IsOfTheLand)[] WelcomeLines => field ??= [(MN606_SoundKey.kr_mm622_na_02, false), (MN606_SoundKey.kr_mm622_na_03, true)];

    protected override GapLines Lines => field ??= new(MN606_SoundKey.kr_mn624_na_01, MN606_SoundKey.NextHouse, MN606_SoundKey.kr_mn622_na_11, MN606_SoundKey.kr_mn622_na_12, Praise: MN606_SoundKey.kr_mn622_na_12);

    protected override void AddWelcome(Node stage)
    {
        Backdrops.ConstructionSite.AddTo(stage);
        foreach (var (friend, x) in new[] { (Cast.Dozo, -260), (Guests.Get("dwarf"), 200) })
            stage.Figure(friend, new(x, -345), order: 10).DressFor(Backdrops.ConstructionSite);
    }
}
