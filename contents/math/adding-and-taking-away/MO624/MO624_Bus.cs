namespace Tovana.Contents.Math.MO624.Scripts;

/// <summary>A bus that takes only those whose sum makes its number.</summary>
public sealed class MO624_Bus : Component
{
    private const float Size = 1.25f, Far = 2000, DriveSeconds = 4, SitSeconds = 0.25f, SignSize = 0.62f;

    /// <summary>The first window is the driver's.</summary>
    private const int FirstSeat = 2;

    private static readonly Vector3 s_belowWindow = new(0, -138, 0), s_told = new(0, -222, 0);

    private SkeletonRenderer _figure = null!;
    private ParticleSystem _smoke = null!;

    public Passenger Driver { get; private set; } = null!;

    /// <summary>Its number, and the room for those who belong to it.</summary>
    public DropPlace Place { get; private set; } = null!;

    /// <summary>In the world, like all that is carried there.</summary>
    public Vector3 FreeSeat => Window(Place.Pieces.Count);

    public static MO624_Bus Add(Node street, int number, int seats, string paint, SkeletonData driver, Vector2 at)
    {
        var bus = new Node($"bus {number}", street) { LocalPosition = new(at, 0) }.Add<MO624_Bus>();
        var look = Vehicles.Get("bus");
        bus._figure = bus.Node.Figure(look, default, Size, order: 10);
        bus._figure.Skeleton.SetSkin(paint);
        bus.Driver = bus._figure.Seat(driver);
        var (width, height) = (look.Bounds.Width * Size, look.Bounds.Height * Size);
        bus._smoke = bus.Node.Effect(Particles.Smoke, at: new(look.Bounds.Left * Size, 60));
        var sign = Things.Card($"{number}", Colors.Named(paint), 170, 150);
        var room = bus.Node.Picture(sign, new(0, height + 50), order: 9).Node;
        room.Area(new(width, height + 60), new(0, -50 - (height / 2)));
        bus.Place = CarriedSum.Place(room, number, default);
        (bus.Place.Room, bus.Place.Spot) = (seats, seat => room.ToLocal(bus.Window(seat)).AsVector2());
        return bus;
    }

    public Task Come()
    {
        var stop = Node.LocalPosition.X;
        Node.LocalPosition = Node.LocalPosition with { X = -Far };
        return Drive(stop);
    }

    /// <summary>Drives away; another one may come meanwhile.</summary>
    public async Task Leave()
    {
        SoundLoader.PlaySfxFromKey(MO624_SoundKey.mo651_12_bus);
        await Drive(Far);
        Node.IsSwitchedOn = false;
    }

    /// <summary>Somebody sits down at the next window, and the sum is told. It stays there without its answer, which is the number of the bus.</summary>
    public async Task Seat(CarriedSum one, CancellationToken token)
    {
        var seat = Place.Pieces.Count - 1;
        await Wait.Seconds(SitSeconds, token);
        one.figure.Node.IsSwitchedOn = false;
        _figure.Seat(one.figure.Data!, FirstSeat + seat).State.Set(0, "correct", loop: true);
        one.formula.Node.SetParent(Node);
        one.formula.Node.MoveTo(Window(seat) + s_told, SitSeconds);
        await one.formula.Read(token);
        one.formula.Write(one.formula.Text[..one.formula.Text.IndexOf('=')].TrimEnd(), 84, Colors.Ink, order: 32);
        one.formula.Node.MoveTo(Window(seat) + s_belowWindow, SitSeconds);
        one.formula.Node.ScaleTo(SignSize, SitSeconds);
    }

    private Vector3 Window(int seat) => _figure.Bone($"seat{FirstSeat + seat}").Position;

    private async Task Drive(float x)
    {
        _figure.State.Set(0, "move", loop: true);
        _smoke.PlayOnce(seconds: DriveSeconds);
        await Node.MoveLocalXTo(x, DriveSeconds).Ease(Ease.InOutQuad).Finished(Lifetime.Token);
        _figure.State.Set(0, "idle", loop: true);
    }
}
