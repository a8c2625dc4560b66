namespace Tovana.Modules.Drives;

/// <summary>Trips along a road whose signs show numbers. Whoever derives from it lists the trips, and says how to drive: <see cref="Task"/>.</summary>
public abstract class TripScene : DrivingScene
{
    private const float FriendHeight = 330, FirstSign = 1250, Near = 1200, Far = 2000, ThingsApart = 620, FreeRoad = 2500, HostBehindGoal = 740, BarrierAt = -760, FirstHill = 750, BesideHost = 240, VehicleSize = 0.62f;

    protected abstract IReadOnlyList<Trip> Trips { get; }

    /// <summary>The key of the task.</summary>
    protected abstract string Task { get; }

    /// <summary>How many numbers are drawn for each trip; 0 for all that there are.</summary>
    protected virtual int Drawn => 0;

    /// <summary>Whether the numbers are a secret until the car comes, and in no order.</summary>
    protected virtual bool IsSurprise => false;

    /// <summary>Whether tens and ones are told apart.</summary>
    protected virtual bool ShowsPlaces => false;

    /// <summary>Whether the hand shows at each start where to touch, also behind a sign.</summary>
    protected virtual bool ShowsHand => false;

    /// <summary>Whether a tune is heard at the goal.</summary>
    protected virtual bool EndsWithTune => false;

    /// <summary>Whether a banner tells who has driven as fast as one can.</summary>
    protected virtual bool TellsOfTopSpeed => false;

    private float SignsApart => Drawn > 0 ? Far : Near;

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
        stage.approach = Road.AddApproach(stage.Node, trip.Where);
        stage.drive.car.hills = [.. trip.Hills.Select((height, i) => new RoadHill(goal - FreeRoad + FirstHill + (i * RoadHill.Width), height))];
        foreach (var hill in stage.drive.car.hills)
            hill.AddTo(stage.Node, trip.Where);
        (stage.task, stage.wish, stage.arrival, stage.readsPlaces) = (Task, trip.Wish, trip.Arrival, ShowsPlaces);
        (stage.showsHand, stage.tellsOfTopSpeed, stage.endsWithTune) = (ShowsHand, TellsOfTopSpeed, EndsWithTune);
        // On the moon the land is lower.
        stage.beside = MathF.Min(Road.Beside, trip.Where.GroundAt(0) - 10 ?? Road.Beside);
        stage.driver = stage.Node.Figure(trip.Driver, new(520, stage.beside), height: FriendHeight, order: 6);
        stage.signs = [.. numbers.Select((number, i) => RoadSign.Add(stage.Node, number, new(FirstSign + (i * SignsApart), Road.Edge), trip.Paint, ShowsPlaces))];
        foreach (var sign in stage.signs)
        {
            sign.Node.Add<TalkingSign>(talking => talking.stage = stage);
            if (IsSurprise)
                sign.Hide();
        }
        stage.barrier = stage.Node.Picture(Road.Barrier, new(BarrierAt, Road.Lane + 90), 230, order: 20).Node;
        stage.things = [.. Things(trip, numbers.Length), .. new[] { 1500, 1150, 800 }.Select(way => (RoadThing.Coin, goal - way))];
        stage.goal = goal;
        stage.Node.Picture(Road.Arch, new(goal - 30, Road.Edge + (Road.Arch.Size.Y / 2)));
        stage.gift = trip.Gift is { } gift ? Pictures.Get(gift) : null;
        stage.host = stage.Node.Figure(trip.Host, new(goal + HostBehindGoal, stage.beside), height: FriendHeight, order: 5);
        if (trip.Vehicle is { } vehicle)
            stage.Node.Figure(Vehicles.Get(vehicle), new(goal + HostBehindGoal + BesideHost, stage.beside), VehicleSize, order: 4);
        stage.driver.DressFor(trip.Where);
        stage.host.DressFor(trip.Where);
        stage.progress = DriveProgress.Add(stage.Node, 0, goal, stage.signs.Select(static sign => sign.Node.Position.X), trip.Paint);
    }

    /// <summary>They lie where the car doesn't stop.</summary>
    private IEnumerable<(RoadThing Thing, float X)> Things(Trip trip, int signs)
    {
        var room = Math.Max(1, (int)(SignsApart / ThingsApart) - 1);
        for (var i = 0; i < (signs - 1) * room; i++)
            yield return (trip.Things[i % trip.Things.Length], FirstSign + (i / room * SignsApart) + (((i % room) + 1) * ThingsApart));
        for (var i = 0; i < signs - 1 && trip.Beside.Length > 0; i++)
            yield return (trip.Beside[i % trip.Beside.Length], FirstSign + ((i + 0.5f) * SignsApart));
    }

    private int[] Draw(Trip trip)
    {
        var all = Enumerable.Range(trip.First, trip.Last - trip.First + 1).ToArray();
        if (Drawn == 0)
            return all;
        int[] drawn = [.. Game.Current.Random.Shuffle(all).Take(Drawn)];
        return IsSurprise ? drawn : [.. drawn.Order()];
    }
}
