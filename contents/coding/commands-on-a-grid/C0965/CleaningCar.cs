namespace Tovana.Contents.Coding.C0965;

/// <summary>A car that is seen from above. It has two round brushes for stains, and a wide mouth for all that lies about.</summary>
public sealed class CleaningCar : Component
{
    private const float OutSeconds = 0.3f, TurnSeconds = 0.5f, Front = 128, Under = 66;
    private const int Order = 40;

    private Noise _engine = null!, _tool = null!;
    private Node _mouth = null!;
    private Node[] _brushes = [];

    public MapWalker Walker { get; private set; } = null!;

    public static CleaningCar Add(Node stage, Vector2 at, Color paint, float height = 96)
    {
        var look = VehiclesFromAbove.Sweeper(paint);
        var car = stage.Picture(look, at, height, Order).Node;
        var walker = car.Add<MapWalker>();
        var tools = new Node("tools", car) { LocalScale = new(height / look.Size.Y) };
        return car.Add<CleaningCar>(own =>
        {
            own.Walker = walker;
            (own._engine, own._tool) = (car.Add<Noise>(), car.Add<Noise>());
            own._mouth = tools.Picture(VehiclesFromAbove.SweeperMouth, new(Under, 0), order: Order - 1).Node;
            own._brushes = [.. new[] { -1, 1 }.Select(side => tools.Picture(VehiclesFromAbove.SweeperBrush, new(Under, side * 46), order: Order - 1).Node)];
        });
    }

    public void Start() => _engine.Begin(C0965_SoundKey.CarMove);

    public Task Stop(CancellationToken token) => _engine.Fade(token);

    /// <summary>Both brushes come out, and turn as long as it works.</summary>
    public async Task Brush(Func<Task> work, CancellationToken token)
    {
        _tool.Begin(C0965_SoundKey.CarBrush);
        foreach (var (brush, way) in _brushes.Zip([1, -1]))
        {
            brush.MoveLocalXTo(Front, OutSeconds);
            brush.SpinBy(way * 360, TurnSeconds).Ease(Ease.Linear).Repeat();
        }
        await work();
        foreach (var brush in _brushes)
        {
            Game.Tweens.Kill(brush);
            brush.MoveLocalXTo(Under, OutSeconds);
        }
        _tool.Fade(token).Forget();
    }

    /// <summary>The mouth comes out, and takes in a thing that lies before it, while the car drives on.</summary>
    public async Task Swallow(Node thing, Func<Task> work, CancellationToken token)
    {
        _tool.Begin(C0965_SoundKey.CarVaccum);
        var drive = work();
        await _mouth.MoveLocalXTo(Front, OutSeconds).Finished(token);
        thing.ScaleTo(0.2f, OutSeconds).Ease(Ease.InQuad);
        await thing.MoveTo(Node.Position, OutSeconds).Ease(Ease.InQuad).Finished(token);
        thing.IsSwitchedOn = false;
        Node.Pulse(1.08f, OutSeconds);
        await drive;
        _mouth.MoveLocalXTo(Under, OutSeconds);
        _tool.Fade(token).Forget();
    }
}
