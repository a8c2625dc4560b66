namespace Tovana.Contents.Math.MN623;

/// <summary>Five treasures on islands: first on those up to fifty, then on those up to a hundred. Above each lies the island with ten less, below it the one with ten more.</summary>
public sealed class MN623Scene : TravelScene
{
    private const int Start = 21, FarStart = 71;

    private static readonly MapNumbers s_low = new(First: 1, Rows: 5), s_high = new(First: 51, Rows: 5);

    private static readonly string[] s_treasures = ["crown", "gem stone", "trophy", "ring", "key"];

    private static readonly TravelLines s_lines = new(
        MN623_SoundKey.kr_mn622_na_04, MN623_SoundKey.kr_mn622_na_05, MN623_SoundKey.kr_mn622_na_06_1,
        MN623_SoundKey.kr_mn623_na_01, MN623_SoundKey.kr_mn622_na_11, MN623_SoundKey.kr_mn623_na_03, MN623_SoundKey.kr_mn623_na_04, MN623_SoundKey.kr_mn622_na_12);

    protected override Color Cover => Color.Rgb(0x9AD7EE);

    protected override bool MeetsAcross => false;

    protected override bool IsPrizeThere => true;

    protected override float PrizeHeight => 120;

    protected override IReadOnlyList<Trip> Trips => field ??=
    [
        new(Countries.Sea(0x56BCE3, "fish", "spouting whale", "sailboat"), s_low, Start, Goals(12, 19), "ship", s_lines),
        new(Countries.Sea(0x4FC9C4, "tropical fish", "turtle", "dolphin"), s_low, Start, Goals(22, 29), "ship", s_lines),
        new(Countries.Sea(0x7FC4EE, "seal", "spouting whale", "penguin"), s_low, Start, Goals(32, 39), "ship", s_lines),
        new(Countries.Sea(0x5C8FDB, "shark", "squid", "tropical fish"), s_high, FarStart, Goals(62, 64), "ship", s_lines),
        new(Countries.Sea(0x64C6E8, "dolphin", "jellyfish", "sailboat"), s_high, FarStart, Goals(62, 73), "ship", s_lines),
    ];

    protected override (string Line, bool IsOfTheLand)[] WelcomeLines => field ??= [(MN623_SoundKey.kr_mn622_na_02, true), (MN623_SoundKey.kr_mn622_na_03, false)];

    protected override void AddWelcome(Node stage)
    {
        Backdrops.Beach.AddTo(stage);
        stage.Figure(Guests.Get("monkey"), new(0, -400), 1.3f, order: 10).Hold(s_treasureMap, 190);
    }

    private static readonly Picture s_treasureMap = Picture.Draw("treasure map", 300, 220, static p =>
    {
        p.Solid(Craft.Box(0, 0, 290, 210, 16), Color.Rgb(0xF1D9A2), 8);
        p.Fill(Shape.Ellipse(Rect.Around(new(-70, 30), new(110, 80))), Colors.Green);
        p.Fill(Shape.Ellipse(Rect.Around(new(74, -30), new(120, 90))), Colors.Green);
        foreach (var step in new Vector2[] { new(-60, 20), new(-34, -6), new(-6, -22), new(24, -30) })
            p.Fill(Shape.Circle(step, 7), Colors.Brown);
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(54, -30 - (side * 20)).Line(94, -30 + (side * 20))), Colors.Red, 12);
    });

    protected override Node AddPrize(Node parent, int trip, Vector2 middle, float height, int order) => parent.Picture(Pictures.Get(s_treasures[trip]), middle, height, order).Node;
}
