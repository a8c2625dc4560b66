namespace Tovana.Contents.Coding.C0662;

/// <summary>Brings bricks, and fetches new ones as soon as the crane has taken them.</summary>
public sealed class C0662CargoTruckController : SiteMachine
{
    private const float WaitSeconds = 1, DriveSeconds = 1.4f, FarX = -1400;

    public SkeletonRenderer figure = null!;
    public Picture cargoTemplate = null!;

    /// <summary>Where its load stands.</summary>
    public Vector2 cargoAnchor;

    private CancellationTokenSource _trip = new();
    private Vector3 _initPosition;
    private Node? _cargoInstance;

    /// <summary>Where the hook takes the load.</summary>
    public Vector2 Pick => _initPosition.AsVector2() + cargoAnchor + new Vector2(0, SitePictures.LoadHeight);

    /// <summary>The load, which isn't the truck's any more.</summary>
    public Node GetCargoInstance()
    {
        SpawnCargo();
        var cargo = _cargoInstance!;
        _cargoInstance = null;
        return cargo;
    }

    /// <summary>Backs out of the picture, and comes back loaded: also when the script is stopped for the photo.</summary>
    public async Task CarryCargo()
    {
        var token = _trip.Token;
        await Wait.Seconds(WaitSeconds, token);
        await Drive(FarX, "back", token);
        await Arrive(token);
    }

    /// <summary>Comes into the picture with a load.</summary>
    public async Task Arrive(CancellationToken token)
    {
        Node.LocalPosition = _initPosition with { X = FarX };
        SpawnCargo();
        await Drive(_initPosition.X, "drive", token);
        figure.State.Set(0, "idle", loop: true);
    }

    public override void Reset()
    {
        _trip.Cancel();
        _trip = new();
        base.Reset();
        Node.LocalPosition = _initPosition;
        figure.State.Set(0, "idle", loop: true);
        SpawnCargo();
    }

    /// <summary>Nobody stops its trip: it isn't in the script.</summary>
    public override void Pause()
    {
    }

    public override void Resume()
    {
    }

    protected override void OnCreate()
    {
        _initPosition = Node.LocalPosition;
        SpawnCargo();
    }

    protected override void OnDestroy() => _trip.Cancel();

    private async Task Drive(float x, string animation, CancellationToken token)
    {
        figure.State.Set(0, animation, loop: true);
        await Aloud(Node.MoveXTo(x, DriveSeconds).Ease(Ease.Linear).Finished(token), C0662_SoundKey.C0662CargoTruckMoving);
    }

    private void SpawnCargo() => _cargoInstance ??= SitePictures.AddLoad(Node, cargoTemplate, cargoAnchor, figure.SortingOrder - 1);
}
