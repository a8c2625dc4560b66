namespace Tovana.Contents.Math.MN525;

/// <summary>Six parcels for a village of twenty houses, through the seasons: by turns for a house of the upper and one of the lower row.</summary>
public sealed class MN525Scene : TravelScene
{
    private const int Start = 3;

    private static readonly MapNumbers s_houses = new(First: 1, Rows: 2);
    private static readonly int[] s_upper = [.. Enumerable.Range(2, 8)], s_lower = [.. Enumerable.Range(12, 7)];

    private static readonly TravelLines s_lines = new(
        MN525_SoundKey.kr_mn622_na_04, MN525_SoundKey.kr_mn622_na_05, MN525_SoundKey.kr_mn622_na_06,
        MN525_SoundKey.kr_mn622_na_07, MN525_SoundKey.kr_mn622_na_08, MN525_SoundKey.kr_mn622_na_09, MN525_SoundKey.kr_mn622_na_10, MN525_SoundKey.kr_mn622_na_12,
        There: MN525_SoundKey.kr_mn622_na_11);

    /// <summary>By turns somebody who lives there opens the door.</summary>
    private static readonly TravelLines
        s_toWoman = s_lines with { Task = MN525_SoundKey.NextParcel, Done = MN525_SoundKey.Delivery, End = MN525_SoundKey.ForGrandma },
        s_toChild = s_toWoman with { End = MN525_SoundKey.ForChild };

    protected override Color Cover => Color.Rgb(0xC9B6F2);

    protected override IReadOnlyList<Trip> Trips => field ??=
    [
        new(new Streets(Color.Rgb(0x8FCB6B), "deciduous tree", "tulip"), s_houses, Start, s_upper, "car", s_lines),
        new(new Streets(Color.Rgb(0xE9CF8B), "palm tree", "cactus"), s_houses, Start, s_lower, "truck", s_toWoman),
        new(new Streets(Color.Rgb(0xC9DDEE), "evergreen tree", "snowman"), s_houses, Start, s_upper, "taxi", s_lines),
        new(new Streets(Color.Rgb(0xA9D36E), "deciduous tree", "sunflower"), s_houses, Start, s_lower, "car", s_toChild),
        new(new Streets(Color.Rgb(0xC7B765), "evergreen tree", "mushroom"), s_houses, Start, s_upper, "truck", s_lines),
        new(new Streets(Color.Rgb(0x7CC9A0), "palm tree", "hibiscus"), s_houses, Start, s_lower, "taxi", s_toWoman),
    ];

    protected override (string Line, bool IsOfTheLand)[] WelcomeLines => field ??= [(MN525_SoundKey.kr_mn622_na_02, true), (MN525_SoundKey.kr_mn622_na_03, false)];

    protected override void AddWelcome(Node stage)
    {
        Backdrops.Street.AddTo(stage);
        stage.Figure(Cast.Vezo, new(-330, -330), order: 10);
        for (var i = 0; i < 3; i++)
            stage.Picture(Pictures.Get("package"), new(170 + (i * 190), -250), 170, order: 10);
    }

    protected override Node AddPrize(Node parent, int trip, Vector2 middle, float height, int order) => parent.Picture(Pictures.Get("package"), middle, height, order).Node;
}
