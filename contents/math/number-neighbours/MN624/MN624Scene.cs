namespace Tovana.Contents.Math.MN624;

/// <summary>Clouds hide villages: first one of those up to fifty, then two at once of those up to a hundred.</summary>
public sealed class MN624Scene : GapScene
{
    private static readonly MapNumbers s_low = new(First: 1, Rows: 5), s_high = new(First: 51, Rows: 5);

    protected override Color Cover => Color.Rgb(0xD9CCF5);

    protected override IReadOnlyList<Gap> Gaps => field ??=
    [
        new(Country(0x9BD27A, "sunflower", "deciduous tree", "pig"), s_low, [-1], Middles(12, 19), BeginsAbove: true),
        new(Country(0x7CC9A0, "cherry blossom", "deciduous tree", "duck"), s_low, [0], Middles(22, 39)),
        new(Country(0xEFC27A, "evergreen tree", "mushroom", "chipmunk"), s_low, [1], Middles(42, 49)),
        new(Country(0xCFE2F3, "evergreen tree", "snowman", "penguin"), s_high, [-1, 1], Middles(52, 69), BeginsAbove: true),
        new(Country(0xE9CF8B, "palm tree", "cactus", "lizard"), s_high, [0, 1], Middles(72, 89)),
        new(Country(0xB5D66B, "rose", "tulip", "rabbit"), s_high, [-1, 0], Middles(82, 98)),
    ];

    protected override (string Line, bool IsOfTheLand)[] WelcomeLines => field ??= [(MN624_SoundKey.kr_mn622_na_02, false), (MN624_SoundKey.LostVillages, true), (MN624_SoundKey.kr_mn622_na_03, true)];

    protected override GapLines Lines => field ??= new(MN624_SoundKey.kr_mn624_na_01, MN624_SoundKey.NextVillage, MN624_SoundKey.kr_mn622_na_11, MN624_SoundKey.kr_mn622_na_12);

    protected override void AddWelcome(Node stage)
    {
        Backdrops.Meadow.At(Daytime.Evening).AddTo(stage);
        stage.Figure(Guests.Get("witch"), new(-330, -380), order: 10);
        stage.Picture(Things.Fog(), new(320, -60), 400, order: 10);
    }

    /// <summary>The only clouds are those that hide something.</summary>
    private static OpenCountry Country(uint ground, params string[] strewn) => Countries.Villages(ground, strewn) with { HasWeather = false };

    /// <summary>Villages that have a neighbour on each side.</summary>
    private static IEnumerable<int> Middles(int from, int to) => Enumerable.Range(from, to - from + 1).Where(static number => number % 10 >= 2);
}
