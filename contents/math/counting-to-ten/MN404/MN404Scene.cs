/*
 * Builds the station with its eight stages for MN404. For each row of the table, Build makes a
 * backdrop, a train, seats, a sign and the waiting friends, and adds them to the lecture's lists.
 * Those lists run in parallel, since MN404 finds the train and sign of a stage by the same index.
 * The station stays switched off until they are filled.
 */
namespace Tovana.Contents.Math.MN404;

/// <summary>Eight trains that stop at a station through a year, and who takes them.</summary>
public sealed class MN404Scene : Lecture
{
    private const float Rails = -226, Waiting = -505;
    /// <summary>
    /// WagonAt places only the sign; the wagon's own position is worked out from the widths in
    /// Train.
    /// </summary>
    private const float EngineAt = 345, WagonAt = -345, PlaceAt = 200, SeatsApart = 150;

    private static readonly Vector2 s_trainSize = new(1360, 440);

    /// <summary>
    /// The number of friends in a row also sets the seats, the sign and the spacing. It has to be 3
    /// or 4: MN404 has four counting sounds and ends with a sentence for three or else the one for
    /// four.
    /// </summary>
    private static readonly (Season Season, Daytime Time, string Paint, SkeletonData Driver, string Taken, string Task, SkeletonData[] Friends)[] s_trains =
    [
        (Season.Summer, Daytime.Day, "red", Cast.Rudov, MN404_SoundKey.mn404_08_candy01, MN404_SoundKey.kr_m_na_277_1, [Sweets.Candy(Colors.Pink), Sweets.Candy(Colors.Blue), Sweets.Candy(Colors.Green)]),
        (Season.Summer, Daytime.Day, "green", Cast.Dozo, MN404_SoundKey.mo523_03_dragtouch, MN404_SoundKey.kr_m_na_278_1, Guests("pig", "cow", "dog")),
        (Season.Autumn, Daytime.Day, "orange", Cast.Vezez, MN404_SoundKey.mn404_08_candy02, MN404_SoundKey.TakeLollies, [Sweets.IceLolly(Colors.Pink, Colors.Red), Sweets.IceLolly(Colors.Yellow, Colors.Orange), Sweets.IceLolly(Colors.Green, Colors.Yellow), Sweets.IceLolly(Colors.Blue, Colors.Purple)]),
        (Season.Autumn, Daytime.Evening, "purple", Cast.Zerodavi, MN404_SoundKey.mo523_03_dragtouch, MN404_SoundKey.TakeAnimals, Guests("lion", "monkey", "koala", "tiger")),
        (Season.Winter, Daytime.Day, "blue", Cast.Dodu, MN404_SoundKey.mn404_09_pudding, MN404_SoundKey.TakePuddings, [Sweets.Pudding(Colors.Brown, Colors.Red), Sweets.Pudding(Colors.Pink, Colors.Blue), Sweets.Pudding(Colors.Orange, Colors.Green)]),
        (Season.Winter, Daytime.Night, "red", Cast.Veziz, MN404_SoundKey.mo523_03_dragtouch, MN404_SoundKey.TakeNightGuests, Guests("robot", "alien", "ghost", "witch")),
        (Season.Spring, Daytime.Day, "pink", Cast.Ziri, MN404_SoundKey.mn404_08_candy03, MN404_SoundKey.TakeJellyBears, [Sweets.JellyBear(Colors.Yellow), Sweets.JellyBear(Colors.Red), Sweets.JellyBear(Colors.Green)]),
        (Season.Spring, Daytime.Day, "green", Cast.Bimo, MN404_SoundKey.mo523_03_dragtouch, MN404_SoundKey.TakeLast, [Cast.Komi, Cast.Vuda, Cast.Veziz, Cast.Zoder]),
    ];

    protected override void Build()
    {
        SceneBasics.Add();
        var station = new Node(Code, active: false);
        SceneBasics.AddLoader(station, Code);
        var lecture = station.Add<MN404>();
        foreach (var round in s_trains)
        {
            // The list has not grown yet, so the first stage is named Stage1.
            var stage = new Node($"Stage{lecture.stages.Count + 1}", station);
            Backdrops.RailwayStation.In(round.Season).At(round.Time).AddTo(stage);
            var count = round.Friends.Length;
            var train = Train(stage, round.Paint, round.Driver, count);
            (train.taken, train.task) = (round.Taken, round.Task);
            lecture.stages.Add(stage);
            lecture.trains.Add(train);
            // SeatAt measures from the train but the drop place sits 200 above its origin, so that
            // is taken off again: a seat at height 50 becomes -150.
            var seats = train.Node.Place(new(0, PlaceAt), s_trainSize, count, i => train.SeatAt(i) - new Vector2(0, PlaceAt));
            seats.BelongsTo(train.Node);
            // The sign hangs on the stage and not on the train, so it stays when the train drives.
            lecture.stageNumbers.Add(stage.Picture(Sign(count), new(WagonAt, 372), 250, order: 1).Node);
            // Friends wait 1.9 times as far apart as At gives: three stand at -356.25, 0 and
            // 356.25, four at -427.5, -142.5, 142.5 and 427.5. Their order from 40 up puts them in
            // front of engine and wagon.
            lecture.lectureInfo.Add(new(
                [.. round.Friends.Select((friend, i) => Friend(stage, friend, new(At(i, count) * 1.9f, Waiting), 40 + i))],
                [seats]));
        }
        // Comes last, so that the lecture does not go live with half-filled lists.
        station.IsSwitchedOn = true;
    }

    /// <summary>
    /// This method hides the class of the same name here, hence the longer Stock.Guests.
    /// </summary>
    private static SkeletonData[] Guests(params string[] names) => [.. names.Select(Stock.Guests.Get)];

    private static DraggableObject Friend(Node stage, SkeletonData friend, Vector2 at, int order)
    {
        var piece = stage.Figure(friend, at, height: OpenVehicle.FriendHeight, order: order).Loose();
        piece.Moves("hang");
        return piece;
    }

    /// <summary>The place of one in a row.</summary>
    private static float At(int index, int count) => (index - ((count - 1) / 2f)) * (count > 3 ? SeatsApart : SeatsApart * 1.25f);

    private static MN404Train Train(Node stage, string paint, SkeletonData driver, int riders)
    {
        // Starts where MN404 lets the train come from. Drive changes only X, so the height set
        // here is kept.
        var train = new Node("train", stage) { LocalPosition = new(-2400, Rails, 0) };
        var engine = train.Figure(Vehicles.Get("train"), new(EngineAt, 0), order: 20);
        engine.Skeleton.SetSkin(paint);
        engine.Seat(driver);
        var wagon = OpenVehicles.Wagon(riders, Colors.Named(paint));
        // Half of both widths lies between the two middles, so engine and wagon meet without a
        // gap; widths adding up to 1380 give 345 - 690 = -345.
        var behind = new Vector2(EngineAt - ((Vehicles.Get("train").Bounds.Width + wagon.Front.Bounds.Width) / 2), 0);
        return train.Add<MN404Train>(own =>
        {
            (own.engine, own.wagon) = (engine, train.Ride(wagon, behind, order: 10));
            // Seats are measured from the wagon, so its offset is added to see them from the
            // train.
            own.SeatAt = seat => wagon.Seats[seat] + behind;
        });
    }

    /// <summary>Hangs from the roof.</summary>
    private static Picture Sign(int number) => Picture.Draw($"sign {number}", 220, 250, p =>
    {
        // The bars reach from 40 to the picture's top edge at 125. The board painted next ends at
        // 50 and covers their lower ends.
        foreach (var x in new[] { -60, 60 })
            p.Fill(Shape.Box(new(x - 4, 40, 8, 85)), Color.Rgb(0x6B6170));
        p.Fill(Shape.Box(new(-100, -110, 200, 160), 26), Color.Rgb(0x2F8F7E));
        // Leaves a green frame of 14 on every side: 200 - 28 = 172 and 160 - 28 = 132.
        p.Fill(Shape.Box(new(-86, -96, 172, 132), 18), Color.White);
        p.Text($"{number}", new(-86, -96, 172, 132), new TextStyle { Size = 120, Color = Color.Rgb(0x2F8F7E), Align = new(0.5f) });
    });
}
