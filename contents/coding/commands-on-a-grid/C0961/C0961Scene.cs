/*
 * Builds the four rounds of a counting lesson from one table, s_rounds, whose rows give the place,
 * the vehicles with their counts, and the spoken lines. Build turns each row into a stage: it puts
 * up the place, adds the vehicles, and makes chart and pie from one array of kinds. The stage
 * later walks pie parts and chart bars side by side, so both must keep that array's order.
 */
namespace Tovana.Contents.Coding.C0961;

/// <summary>Car parks and ferries full of vehicles: each one honks when it is touched, and is counted.</summary>
public sealed class C0961Scene : ChartScene
{
    private const float ChartX = 482, ChartY = 70, ChartWidth = 402, LargestCell = 80, Icon = 1.5f, Feet = -528, FriendSize = 0.62f, WheelX = -270, WheelSize = 540, Tyre = 120;

    private static readonly Picture s_tyre = Picture.Draw("tyre", WheelSize + Tyre, WheelSize + Tyre, static p =>
    {
        // The radius is 330: the disc is filled to 324, and the 36 treads, 10 degrees apart, stick
        // out to the picture's edge. The light disc of 284 leaves a rim of 14 around the pie,
        // whose radius is 270.
        const float Radius = (WheelSize + Tyre) / 2;
        p.Fill(Shape.Circle(Radius - 6), Color.Rgb(0x3C3F4C));
        for (var i = 0; i < 36; i++)
            p.At(Craft.Turned(0, 0, i * 10), static p => p.Fill(Craft.Box(0, Radius - 6, 22, 12, 4), Color.Rgb(0x2B2D38)));
        p.Stroke(Shape.Circle(Radius - 26), Color.Rgb(0x5B5F70), 7);
        p.Fill(Shape.Circle((WheelSize / 2) + 14), Color.Rgb(0xD5DAE3));
    });

    private static readonly Vehicle
        s_car = new("car", Colors.Red, C0961_SoundKey.Horn), s_bus = new("bus", Colors.Yellow, C0961_SoundKey.BigHorn),
        s_police = new("police car", Colors.Blue, C0961_SoundKey.Horn), s_fireEngine = new("fire engine", Colors.Red, C0961_SoundKey.BigHorn),
        s_ambulance = new("ambulance", Colors.Pink, C0961_SoundKey.Horn), s_scooter = new("motor scooter", Colors.Purple, C0961_SoundKey.SmallHorn),
        s_taxi = new("taxi", Colors.Yellow, C0961_SoundKey.Horn), s_truck = new("truck", Colors.Green, C0961_SoundKey.BigHorn);

    /// <summary>
    /// Must stay below the vehicles: static fields are set from top to bottom, and rows above them
    /// would hold null. The decks have 12 places, of which the rounds need 5, 6, 8 and 10.
    /// </summary>
    private static readonly Round[] s_rounds =
    [
        new(static stage => Decks.AddCarPark(stage, Backdrops.Street, Color.Rgb(0xF4D9A6)), [(s_car, 3), (s_bus, 2)],
            new(C0961_SoundKey.Stage1IntroNar, C0961_SoundKey.Stage1LetsSee, C0961_SoundKey.Stage1Analysis, C0961_SoundKey.Stage1ClearNar)),
        new(static stage => Decks.AddFerry(stage, Backdrops.Sea, Colors.Blue), [(s_police, 3), (s_fireEngine, 2), (s_ambulance, 1)],
            new(C0961_SoundKey.Stage2IntroNar, C0961_SoundKey.Stage2LetsSee, C0961_SoundKey.Stage2Analysis, C0961_SoundKey.Stage2ClearNar)),
        new(static stage => Decks.AddCarPark(stage, Backdrops.Street.In(Season.Winter).At(Daytime.Evening), Color.Rgb(0xBBD3E8)), [(s_scooter, 5), (s_taxi, 2), (s_truck, 1)],
            new(C0961_SoundKey.Stage3IntroNar, C0961_SoundKey.Stage3LetsSee, C0961_SoundKey.Stage3Analysis, C0961_SoundKey.Stage3ClearNar)),
        new(static stage => Decks.AddFerry(stage, Backdrops.Sea.At(Daytime.Night), Colors.Orange), [(s_car, 4), (s_scooter, 3), (s_truck, 2), (s_bus, 1)],
            new(C0961_SoundKey.Stage4IntroNar, C0961_SoundKey.Stage4LetsSee, C0961_SoundKey.Stage4Analysis, C0961_SoundKey.Stage4ClearNar)),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Colors.Yellow);
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<C0961_Stage>(stage =>
            {
                round.Place(stage.Node);
                var crowd = new Crowd(stage.Node, Decks.Places, Decks.Room);
                // ToArray matters: Add puts vehicles on the stage, and a lazy query would add them
                // anew at each of the readings below.
                var kinds = round.Vehicles.Select(one => new Kind(one.Kind.Icon, one.Kind.Color, one.Kind.Add(crowd, one.Count))).ToArray();
                // Beside each row stands how many there are.
                var cell = MathF.Min(LargestCell, ChartWidth / (kinds.Max(static kind => kind.Things.Count) + Icon + 1));
                // The longest row and 2.5 cells more share the width of 402: a row of 3 gives 402
                // / 5.5, about 73, and a row of 5 gives 53.6. The cap of 80 only takes hold when
                // no row is longer than 2.
                stage.Chart(new(ChartX - (cell / 2), ChartY), new(Cell: cell, Lies: true, HasPictures: true), kinds);
                // Needs the chart, since it reads the board's right edge and makes one counter for
                // each bar.
                stage.AddCounters(cell);
                stage.chart.Node.Get<SpriteRenderer>()!.OnPostsFrom(Decks.Pavement);
                // Half the tyre's full size above the pavement, -492 + 330 = -162, so that the
                // wheel stands on it.
                stage.pie = Pie.Add(stage.Node, new(WheelX, Decks.Pavement + ((WheelSize + Tyre) / 2)), WheelSize,
                    [.. kinds.Select(static kind => new GraphKind(kind.Icon, kind.Color, kind.Things.Count))], order: 50, s_tyre);
                stage.guides = [VisualGuideObject.Add<VisualGuideObject>(stage.Node, Cast.Vezez, new(-590, Feet), FriendSize, order: 70, bubbleAt: new(170, 150))];
                stage.guides[0].besideChart = new(190, Feet);
                stage.intro = i == 0 ? C0961_SoundKey.LectureIntroNar : "";
                (stage.task, stage.letsSee, stage.analysis, stage.clear) = round.Lines;
            });
    }

    /// <param name="Horn">The key of how it honks.</param>
    private sealed record Vehicle(string Name, Color Color, string Horn)
    {
        /// <summary>
        /// The colour tints only a vehicle that has no rig of its own; chart and pie use it in
        /// either case. A copy made by "with" would share this Lazy, and so the first look.
        /// </summary>
        private readonly Lazy<SkeletonData> _look = new(() => Vehicles.Names.Contains(Name) ? Vehicles.Get(Name) : Rigs.Vehicle(Pictures.Get(Name).Tint(Color)));

        public Picture Icon => _look.Value.Icon();

        public IReadOnlyList<VisualTargetObject> Add(Crowd crowd, int count) => crowd.Add<C0961_Button>(_look.Value, count, "touch", Horn);
    }

    /// <summary>
    /// All four are strings, and Build takes them apart by position, so a changed order would still
    /// compile and play the wrong line.
    /// </summary>
    private sealed record Lines(string Task, string LetsSee, string Analysis, string Clear);

    private sealed record Round(Action<Node> Place, (Vehicle Kind, int Count)[] Vehicles, Lines Lines);
}
