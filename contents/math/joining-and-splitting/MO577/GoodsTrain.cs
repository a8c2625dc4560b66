namespace Tovana.Contents.Math.MO577;

/// <summary>An engine with three wagons for goods.</summary>
public sealed class GoodsTrain : Component
{
    private const float Size = 0.7f, WagonsApart = 288, FirstWagon = -522, DriveSeconds = 3, Far = 1900;

    private Ride[] _wagons = [];
    private SkeletonRenderer _engine = null!;

    /// <summary>Looks out of the engine.</summary>
    public Passenger Driver { get; private set; } = null!;

    /// <summary>The middle of each wagon's floor, seen from the train.</summary>
    public static Vector2[] Floors { get; } = [.. Enumerable.Range(0, 3).Select(static i => new Vector2(FirstWagon + (i * WagonsApart), 96 * Size * 1.45f))];

    public static GoodsTrain Add(Node parent, Color[] wagons, SkeletonData driver, float rails, int order)
    {
        var train = new Node("train", parent) { LocalPosition = new(0, rails, 0) }.Add<GoodsTrain>();
        train._wagons = [.. wagons.Zip(Floors, (color, floor) => train.Node.Ride(OpenVehicles.FlatWagon(2, color), new(floor.X, 0), Size, order))];
        var engine = Vehicles.Get("train");
        var behind = (OpenVehicles.FlatWagon().Front.Bounds.Width + engine.Bounds.Width) / 2 * Size;
        train._engine = train.Node.Figure(engine, new(Floors[^1].X + behind, 0), Size, order);
        train.Driver = train._engine.Seat(driver);
        return train;
    }

    /// <summary>Waits on the left, where nobody sees it.</summary>
    public void WaitOutside() => Node.LocalPosition = Node.LocalPosition with { X = -Far };

    public Task Come(string sound) => Drive(0, Ease.OutQuad, sound);

    public Task Leave(string sound) => Drive(Far, Ease.InQuad, sound);

    private async Task Drive(float x, Ease ease, string sound)
    {
        SoundLoader.PlaySfxFromKey(sound);
        SkeletonRenderer[] parts = [_engine, .. _wagons.Select(static wagon => wagon.Front)];
        foreach (var part in parts)
            part.State.Set(0, "move", loop: true);
        await Node.MoveLocalXTo(x, DriveSeconds).Ease(ease).Finished(Lifetime.Token);
        foreach (var part in parts)
            part.State.Set(0, "idle", loop: true);
    }
}
