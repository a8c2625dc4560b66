namespace Tovana.Contents.Math.MN623;

/// <summary>Five treasures on islands: first on those up to fifty, then on those up to a hundred. Above each lies the island with ten less, below it the one with ten more.</summary>
public sealed class MN623Scene : TravelScene
{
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
        new(Countries.Sea(0x56BCE3, "fish", "spouting whale", "sailboat"), s_low, 25, Near(25, 12, 19), "ship", s_lines),
        new(Countries.Sea(0x4FC9C4, "tropical fish", "turtle", "dolphin"), s_low, 15, Near(15, 22, 29), "ship", s_lines),
        new(Countries.Sea(0x7FC4EE, "seal", "spouting whale", "penguin"), s_high, 75, Near(75, 62, 69), "ship", s_lines),
        new(Countries.Sea(0x5C8FDB, "shark", "squid", "tropical fish"), s_high, 68, Near(68, 74, 80), "ship", s_lines),
        new(Countries.Sea(0x64C6E8, "dolphin", "jellyfish", "sailboat"), s_high, 74, Near(74, 82, 89), "ship", s_lines),
    ];

    protected override (string Line, bool IsOfTheLand)[] WelcomeLines => field ??= [(MN623_SoundKey.kr_mn622_na_02, true), (MN623_SoundKey.kr_mn622_na_03, false)];

    protected override void AddWelcome(Node stage)
    {
        Backdrops.Beach.AddTo(stage);
        stage.Figure(Guests.Get("monkey"), new(-320, -380), order: 10);
        stage.Picture(Pictures.Get("world map"), new(240, -240), 260, order: 10);
    }

    protected override Node AddPrize(Node parent, int trip, Vector2 middle, float height, int order) => parent.Picture(Pictures.Get(s_treasures[trip]), middle, height, order).Node;
}
