namespace Tovana.Modules.Drives;

/// <summary>Trips along a road whose signs show numbers. Whoever derives from it lists the trips, and says how to drive: <see cref="Task"/>.</summary>
public abstract class DrivingScene : Lecture
{
    private const float FriendHeight = 330, FirstSign = 1250, SignsApart = 1200, FreeRoad = 2500, HostBehindGoal = 660, BarrierAt = -760;

    protected abstract IReadOnlyList<Trip> Trips { get; }

    /// <summary>The key of the task.</summary>
    protected abstract string Task { get; }

    /// <summary>How many numbers are drawn for each trip, without an order; 0 for all that there are.</summary>
    protected virtual int Surprises => 0;

    /// <summary>Whether numbers stand in their order, and tens and ones are told apart.</summary>
    protected virtual bool ShowsPlaces => false;

    public override IEnumerable<int> Numbers => Trips.SelectMany(static trip => Enumerable.Range(trip.First, trip.Last - trip.First + 1));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x9AD3F5));
        foreach (var trip in Trips)
            scene.Stage<DriveStage>(stage => Fill(stage, trip));
    }

    private void Fill(DriveStage stage, Trip trip)
    {
        var numbers = Draw(trip);
        var goal = FirstSign + ((numbers.Length - 1) * SignsApart) + FreeRoad;
        stage.drive = Road.Add(stage.Node, trip.Where, OpenVehicles.LongCar(1, trip.Paint));
        (stage.task, stage.wish, stage.arrival, stage.readsPlaces) = (Task, trip.Wish, trip.Arrival, ShowsPlaces);
        stage.driver = stage.Node.Figure(trip.Driver, new(520, Road.Edge), FriendHeight / trip.Driver.Bounds.Height, order: 6);
        stage.signs = [.. numbers.Select((number, i) => RoadSign.Add(stage.Node, number, new(FirstSign + (i * SignsApart), Road.Edge), trip.Paint, ShowsPlaces))];
        stage.barrier = stage.Node.Picture(Road.Barrier, new(BarrierAt, Road.Lane + 90), 230, order: 20).Node;
        stage.things = [.. stage.signs.Skip(1).Select((sign, i) => (trip.Things[i % trip.Things.Length], sign.Node.Position.X - (SignsApart / 2) + 80)), (RoadThing.Coin, goal - 1500), (RoadThing.Coin, goal - 1150), (RoadThing.Coin, goal - 800)];
        stage.goal = goal;
        stage.Node.Picture(Road.Arch, new(goal + 20, Road.Edge + (Road.Arch.Size.Y / 2)), Road.Arch.Size.Y);
        stage.host = stage.Node.Figure(trip.Host, new(goal + HostBehindGoal, Road.Edge), FriendHeight / trip.Host.Bounds.Height, order: 5);
        stage.progress = DriveProgress.Add(stage.Node, 0, goal, stage.signs.Select(static sign => sign.Node.Position.X), trip.Paint);
    }

    private int[] Draw(Trip trip)
    {
        var all = Enumerable.Range(trip.First, trip.Last - trip.First + 1).ToArray();
        if (Surprises == 0)
            return all;
        int[] drawn = [.. Game.Current.Random.Shuffle(all).Take(Surprises)];
        return ShowsPlaces ? [.. drawn.Order()] : drawn;
    }
}
