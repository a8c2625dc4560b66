namespace Tovana.Contents.Math.MN649;

/// <summary>Four little monsters hide on planets. One planet up or down is ten, and later a hundred.</summary>
public sealed class MN649Scene : TravelScene
{
    private const int Columns = 6, Rows = 5;
    private const float Aside = 190;

    private static readonly TravelLines s_tens = Lines(MN649_SoundKey.kr_mn649_na3_09, MN649_SoundKey.kr_mn649_na3_11, MN649_SoundKey.kr_mn649_na3_12);
    private static readonly TravelLines s_hundreds = Lines(MN649_SoundKey.kr_mn649_na3_13, MN649_SoundKey.kr_mn649_na3_15, MN649_SoundKey.kr_mn649_na3_16);

    protected override Color Cover => Color.Rgb(0x4A4391);

    protected override bool MeetsAcross => false;

    protected override bool ShowsEachMap => true;

    protected override bool IsPrizeThere => true;

    protected override float PrizeHeight => 150;

    protected override IReadOnlyList<Trip> Trips => field ??=
    [
        Flight(0x2B2F6B, "star", first: 121, right: 1, down: 10, "rocket", s_tens),
        Flight(0x3A2A66, "comet", first: 541, right: 1, down: 10, "flying saucer", s_tens),
        Flight(0x1F3F6E, "satellite", first: 210, right: 10, down: 100, "rocket", s_hundreds),
        Flight(0x45285E, "glowing star", first: 430, right: 10, down: 100, "flying saucer", s_hundreds with { End = "" }),
    ];

    protected override (string Line, bool IsOfTheLand)[] WelcomeLines => field ??= [(MN649_SoundKey.kr_mn649_na3_01, true), (MN649_SoundKey.kr_mn649_na3_02, false)];

    protected override void AddWelcome(Node stage)
    {
        Backdrops.Space.AddTo(stage);
        foreach (var (monster, at) in Monsters.All.Zip(Arrange.Row(4, 360)))
            stage.Figure(monster, at - new Vector2(0, 330), height: 330, order: 10);
    }

    protected override Node AddPrize(Node parent, int trip, Vector2 middle, float height, int order) => Friend(parent, Monsters.All[trip], middle, height, order);

    protected override void AddStage(LectureScene<MapEntry, Destinations, StageBase> scene, Action<TravelStage> furnish) => scene.Stage<MN649_Stage>(stage =>
    {
        furnish(stage);
        // The panel would lie on a column of planets.
        stage.aside = Aside;
        foreach (var arrow in stage.joySticks)
        {
            arrow.Get<AtEdge>()!.Distance += new Vector2(Aside, 0);
            BrightEdge.Add(arrow);
        }
        stage.uiController = MN649_UIController.Add(stage.Node);
    });

    private static TravelLines Lines(string arrived, string less, string more) =>
        new(MN649_SoundKey.kr_mn649_na3_03, MN649_SoundKey.kr_mn649_na3_04, MN649_SoundKey.kr_mn649_na3_05_01, arrived, MN649_SoundKey.kr_mn649_na3_07, less, more, MN649_SoundKey.kr_mn649_na3_08, There: MN649_SoundKey.There, Known: MN649_SoundKey.Known);

    /// <summary>Begins in the third row. Only planets with one above and one below are asked for.</summary>
    private static Trip Flight(uint sky, string strewn, int first, int right, int down, string vehicle, TravelLines lines)
    {
        var numbers = new MapNumbers(first, Rows, Columns, right, down);
        var start = numbers.At((2 * Columns) + 2);
        return new(Countries.Space(sky, strewn, "star", "sparkles"), numbers, start, numbers.All.Skip(Columns).SkipLast(Columns).Where(number => number != start), vehicle, lines);
    }
}
