namespace Tovana.Contents.Coding.C0662;

/// <summary>Brings bricks, and fetches new ones as soon as the crane has taken them.</summary>
public sealed class C0662CargoTruckController : SiteMachine
{
    private const float WaitSeconds = 0.4f, DriveSeconds = 1.5f, FarX = -1250;

    public SkeletonRenderer figure = null!;
    public Picture cargoTemplate = null!;

    /// <summary>Where its load stands.</summary>
    public Vector2 cargoAnchor;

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

    /// <summary>Backs out of the picture, and comes back loaded.</summary>
    public async Task CarryCargo(CancellationToken token)
    {
        await Drive(FarX, "back", WaitSeconds, token);
        await Arrive(token);
    }

    /// <summary>Comes into the picture with a load.</summary>
    public async Task Arrive(CancellationToken token)
    {
        Node.LocalPosition = _initPosition with { X = FarX };
        SpawnCargo();
        await Drive(_initPosition.X, "drive", 0, token);
        figure.State.Set(0, "idle", loop: true);
    }

    public override void Reset()
    {
        base.Reset();
        Node.LocalPosition = _initPosition;
        figure.State.Set(0, "idle", loop: true);
        SpawnCargo();
    }

    public override void Pause()
    {
        base.Pause();
        figure.State.TimeScale = 0;
    }

    public override void Resume()
    {
        base.Resume();
        figure.State.TimeScale = 1;
    }

    protected override void OnCreate()
    {
        _initPosition = Node.LocalPosition;
        SpawnCargo();
    }

    private async Task Drive(float x, string animation, float after, CancellationToken token)
    {
        var drive = Node.MoveXTo(x, DriveSeconds).After(after).Ease(Ease.InOutSine).OnBegin(() => figure.State.Set(0, animation, loop: true));
        await Aloud(drive.Finished(token), C0662_SoundKey.C0662CargoTruckMoving);
    }

    private void SpawnCargo() => _cargoInstance ??= SitePictures.AddLoad(Node, cargoTemplate, cargoAnchor, figure.SortingOrder - 1);
}
