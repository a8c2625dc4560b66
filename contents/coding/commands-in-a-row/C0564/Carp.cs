namespace Tovana.Contents.Coding.C0564;

/// <summary>Swims round and round below the lily pads.</summary>
public sealed class Carp : Component
{
    private const float Width = 56, Pace = 90;

    private Vector2 _middle, _reach;
    private MapWalker _walker = null!;

    /// <summary>Puts one into a lake. It keeps to a long circle.</summary>
    /// <param name="reach">To the right and up; below 0 it swims the other way round.</param>
    public static void Add(Node lake, Vector2 middle, Vector2 reach)
    {
        var fish = lake.Picture(LakePictures.Carp, middle, Width).Node;
        fish.Add<Carp>(carp => (carp._middle, carp._reach, carp._walker) = (middle, reach, fish.Add<MapWalker>()));
    }

    protected override void OnStart() => Swim().Forget();

    private async Task Swim()
    {
        var way = Route.Smooth(At(90), At(180), At(270), At(360)).From(At(0));
        while (true)
            await _walker.Go(way, way.Length / Pace, Ease.Linear, Lifetime.Token);
    }

    private Vector3 At(float angle)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        return new(_middle + (new Vector2(cos, sin) * _reach), 0);
    }
}
