namespace Tovana.Contents.Math.MN416;

/// <summary>Four rides at the fair, each for ten.</summary>
public sealed class MN416Scene : Lecture
{
    private const float PersonHeight = 205, QueueX = -290, QueueApart = 45, Ground = -495, Behind = 115;

    /// <summary>A seat is so large, with a little of its neighbours: whoever lets go between two gets the free one.</summary>
    private static readonly Vector2 s_seat = new(110, 190);

    /// <summary>For each ride also where one gets in: only there, and not beside it in the queue. Without an entrance the child looks for a free seat.</summary>
    private static readonly (Func<Node, FairRide> Ride, Rect? Entrance, Season Season, Daytime Time, bool MovesOn)[] s_rides =
    [
        (static stage => stage.BigWheel(MN416_Stage.People, new(250, 20), order: 8), new(-115, -490, 730, 900), Season.Summer, Daytime.Day, true),
        (static stage => stage.SwingBoat(MN416_Stage.People, new(150, 90), order: 8), null, Season.Spring, Daytime.Day, false),
        (static stage => stage.RollerCoaster(MN416_Stage.People, new(100, 110), order: 8), new(-460, -250, 1150, 400), Season.Autumn, Daytime.Evening, false),
        (static stage => stage.Carousel(MN416_Stage.People, new(110, -30), order: 8), null, Season.Summer, Daytime.Night, false),
    ];

    private static readonly string[] s_people = ["girl", "boy", "grandmother", "cat", "raccoon", "frog", "princess", "monkey", "koala", "robot", "child", "tiger", "grandfather", "rabbit", "pig"];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD08A));
        foreach (var (ride, entrance, season, time, movesOn) in s_rides)
            scene.Stage<MN416_Stage>(stage =>
            {
                Backdrops.Park.In(season).At(time).AddTo(stage.Node);
                stage.movesOn = movesOn;
                stage.rides = ride(stage.Node);
                stage.places = entrance is { } area ? [Place(new Node("entrance", stage.Node), area.Size, area.Center, MN416_Stage.People)]
                    : [.. stage.rides.Seats.Select(static seat => Place(seat, s_seat / seat.Scale.X, new Vector2(0, s_seat.Y / 2) / seat.Scale.X, room: 1))];
                stage.totalNumber = stage.Node.Picture(Things.Card("", Color.White, 190, 200), new(-610, 180), 200, order: 7).OnPosts().Node.Words("0", new(0, 4), 140, Color.Rgb(0xE8503A), order: 8);
                stage.people = [.. Enumerable.Range(0, MN416_Stage.People).Select(i => Person(stage.Node, s_people[(i + (season == Season.Spring ? 5 : 0) + (movesOn ? 0 : 2)) % s_people.Length], i))];
            });
    }

    private static DropPlace Place(Node node, Vector2 size, Vector2 middle, int room)
    {
        node.Area(size, middle);
        return node.Add<DropPlace>(place => (place.Room, place.Spot) = (room, null));
    }

    private static LoosePiece Person(Node stage, string name, int i)
    {
        var person = Guests.Get(name);
        // In three rows, so that one sees them all.
        return stage.Figure(person, new(QueueX - (i * QueueApart), Ground + (i % 3 * Behind)), height: PersonHeight, order: 60 - i - (i % 3 * 15)).Node.Add<LoosePiece>();
    }
}
