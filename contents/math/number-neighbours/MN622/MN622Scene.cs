namespace Tovana.Contents.Math.MN622;

/// <summary>Five friends are driven home to their villages: first to those up to fifty, then to those up to a hundred.</summary>
public sealed class MN622Scene : TravelScene
{
    private const int Start = 22, FarStart = 72;

    private static readonly MapNumbers s_low = new(First: 1, Rows: 5), s_high = new(First: 51, Rows: 5);

    private static readonly SkeletonData[] s_friends = [Cast.Vezez, Cast.Dozo, Cast.Vezo, Cast.Zerodavi, Cast.Rudov];

    protected override Color Cover => Color.Rgb(0xBFE3C0);

    protected override IReadOnlyList<Trip> Trips => field ??=
    [
        new(Countries.Villages(0x8FCB6B, "deciduous tree", "tulip", "cow"), s_low, Start, Goals(2, 19), "car", Lines(MN622_SoundKey.wishVezez, MN622_SoundKey.thanksVezez)),
        new(Countries.Villages(0xE3BC6A, "mushroom", "evergreen tree", "hedgehog"), s_low, Start, Goals(23, 38), "bus", Lines(MN622_SoundKey.wishDozo, MN622_SoundKey.thanksDozo)),
        new(Countries.Villages(0xD3E3F2, "evergreen tree", "snowman"), s_low, Start, Goals(42, 48), "fire engine", Lines(MN622_SoundKey.wishVezo, MN622_SoundKey.thanksVezo)),
        new(Countries.Villages(0x7CC9A0, "cherry blossom", "deciduous tree", "rabbit"), s_high, FarStart, Goals(52, 62), "police car", Lines(MN622_SoundKey.wishZerodavi, MN622_SoundKey.thanksZerodavi)),
        new(Countries.Villages(0xB6CE62, "tulip", "sheaf of rice", "ewe"), s_high, FarStart, Goals(63, 73).Except([FarStart]), "bus", Lines(MN622_SoundKey.wishRudov, MN622_SoundKey.thanksRudov)),
    ];

    protected override (string Line, bool IsOfTheLand)[] WelcomeLines => field ??= [(MN622_SoundKey.kr_mn622_na_02, true), (MN622_SoundKey.kr_mn622_na_03, false)];

    protected override float PrizeHeight => 130;

    protected override void AddWelcome(Node stage)
    {
        Backdrops.BusStop.AddTo(stage);
        foreach (var (friend, at) in s_friends.Zip(Arrange.Row(s_friends.Length, 250)))
            stage.Figure(friend, at - new Vector2(0, 345), order: 10);
    }

    protected override Node AddPrize(Node parent, int trip, Vector2 middle, float height, int order) => Friend(parent, s_friends[trip], middle, height, order);

    /// <summary>The friend in the car says where it wants to go, and thanks.</summary>
    private static TravelLines Lines(string wish, string thanks) => new(
        MN622_SoundKey.kr_mn622_na_04, MN622_SoundKey.kr_mn622_na_05, MN622_SoundKey.kr_mn622_na_06_1,
        MN622_SoundKey.kr_mn622_na_11, MN622_SoundKey.kr_mn622_na_07, MN622_SoundKey.kr_mn622_na_09, MN622_SoundKey.kr_mn622_na_10, thanks, wish);
}
