namespace Tovana.Contents.Logic.Railways;

/// <summary>An engine and its wagon, which follow a track up and down.</summary>
public sealed class RailTrain : Component
{
    private const int Order = 20;
    private const float Coupling = 8, AxleShare = 0.28f;

    /// <summary>Each car with its length, and how far its middle is behind the nose.</summary>
    private readonly List<(Node Node, float Length, float Behind)> _cars = [];

    private Track _track = null!;
    private Ride _wagon = null!;

    /// <summary>The engine with its driver.</summary>
    public SkeletonRenderer Engine { get; private set; } = null!;

    /// <summary>From its nose to its end.</summary>
    public float Length { get; private set; }

    /// <summary>Who sits in the wagon, from the left.</summary>
    public List<SkeletonRenderer> Riders { get; } = [];

    /// <summary>How far along the track its nose is.</summary>
    public float Nose
    {
        get;
        set
        {
            field = value;
            foreach (var (node, length, behind) in _cars)
                node.StandOn(_track, value - behind, length * AxleShare);
        }
    }

    /// <param name="parent">What the track's places are seen from.</param>
    /// <param name="color">The name of the engine's colour.</param>
    public static RailTrain Add(Node parent, Track track, string color, SkeletonData driver, IReadOnlyList<SkeletonData> riders, float size = 0.5f)
    {
        var train = new Node("train", parent).Add<RailTrain>();
        train._track = track;
        train.Engine = train.Node.Figure(Vehicles.Get("train"), Vector2.Zero, size, Order);
        train.Engine.Skeleton.SetSkin(color);
        train.Engine.Seat(driver);
        train.Couple(train.Engine.Node, train.Engine.Data!.Bounds.Width * size);
        var wagon = OpenVehicles.Wagon(riders.Count, Colors.Yellow);
        train._wagon = train.Node.Ride(wagon, Vector2.Zero, size, Order);
        train.Riders.AddRange(riders.Select((rider, i) => train._wagon.Seat(rider, i)));
        train.Couple(train._wagon.Node, train._wagon.Front.Data!.Bounds.Width * size);
        train.Nose = 0;
        return train;
    }

    /// <summary>Goes on until its nose is there.</summary>
    public async Task Go(float nose, float seconds, Ease ease)
    {
        Move("move");
        await Tween.Value(() => Nose, value => Nose = value, nose, seconds).On(Node).Ease(ease).Finished(Lifetime.Token);
        Move("idle");
    }

    /// <summary>All who sit in the wagon do something once.</summary>
    public void Act(string animation) => Riders.ForEach(rider => rider.State.PlayOnce(animation));

    private void Move(string animation)
    {
        Engine.State.Set(0, animation, loop: true);
        _wagon.Front.State.Set(0, animation, loop: true);
    }

    private void Couple(Node car, float length)
    {
        _cars.Add((car, length, Length + (length / 2)));
        Length += length + Coupling;
    }
}
