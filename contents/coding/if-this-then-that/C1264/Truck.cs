namespace Tovana.Contents.Coding.C1264;

/// <summary>It takes parcels of its own colour. One of them lies on it already, for everybody to see.</summary>
public sealed class Truck : Component
{
    private const float Height = 152, ParcelSize = 52, Side = 67, FirstX = -105, HopSeconds = 0.35f, FarAway = 1400, LeaveSeconds = 2, AllAlong = 2700, PassSeconds = 3, ComeSeconds = 2;
    private const int Order = 20, InARow = 3;

    public C1264ObjectType color;

    private readonly List<Node> _load = [];
    private SkeletonRenderer _figure = null!;
    private ParticleSystem _shine = null!;

    public static Truck Add(Node parent, C1264ObjectType color, Vector2 at)
    {
        var figure = parent.Figure(Vehicles.Get("truck"), at, height: Height, order: Order);
        figure.Skeleton.SetSkin($"{color}".ToLowerInvariant());
        figure.Node.Picture(DepotPictures.Parcel(color), Place(0), ParcelSize, Order - 1);
        return figure.Node.Add<Truck>(own => (own.color, own._figure, own._shine) = (color, figure, figure.Node.Effect(Particles.Twinkle with { Area = new(220, 130), Size = (40, 90) })));
    }

    /// <summary>A parcel hops onto it.</summary>
    public async Task Load(C1264_Object parcel, CancellationToken token)
    {
        var node = parcel.Node;
        node.SetParent(Node);
        _load.Add(node);
        parcel.sprite.SortingOrder = Order - 1;
        node.ScaleTo(ParcelSize / DepotPictures.ParcelHeight, HopSeconds);
        await node.JumpTo(Node.ToWorld(new(Place(_load.Count), 0)), 60, HopSeconds).Finished(token);
        SoundLoader.PlaySfxFromKey(C1264_SoundKey.StepClear);
        _shine.PlayOnce(node.Position);
        _figure.State.PlayOnce("touch");
    }

    /// <summary>It honks when it has got so many parcels: nothing else comes.</summary>
    public void HonkWith(int parcels)
    {
        if (_load.Count != parcels)
            return;
        SoundLoader.PlaySfxFromKey(C1264_SoundKey.Full);
        Node.Pulse(1.08f);
    }

    /// <summary>This parcel isn't for it.</summary>
    public void Refuse()
    {
        SoundLoader.PlaySfxFromKey(C1264_SoundKey.CarWrong);
        Node.SayNo();
    }

    /// <summary>Nothing that came lies on it any more.</summary>
    public void Unload() => _load.Clear();

    public Task Leave(CancellationToken token) => Drive(FarAway, LeaveSeconds, Ease.InCubic, token);

    /// <summary>Comes from far away, drives past, and is gone.</summary>
    public async Task Pass(CancellationToken token)
    {
        await Drive(AllAlong, PassSeconds, Ease.Linear, token);
        Node.IsSwitchedOn = false;
    }

    /// <summary>Comes, and stops there.</summary>
    public async Task Come(float x, CancellationToken token)
    {
        await Drive(x - Node.Position.X, ComeSeconds, Ease.OutSine, token);
        _figure.State.Set(0, "idle", loop: true);
    }

    /// <summary>Sets out slowly, and is gone.</summary>
    public Task DriveOff(CancellationToken token) => Drive(AllAlong, PassSeconds, Ease.InCubic, token);

    private async Task Drive(float way, float seconds, Ease ease, CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(C1264_SoundKey.CarMove);
        _figure.State.Set(0, "move", loop: true);
        await Node.MoveBy(new(way, 0), seconds).Ease(ease).Finished(token);
    }

    private static Vector2 Place(int number) => new(FirstX + (number % InARow * (ParcelSize + 4)), Side + (ParcelSize / 2) + (number / InARow * (ParcelSize - 2)));
}
