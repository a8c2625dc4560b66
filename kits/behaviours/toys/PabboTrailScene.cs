namespace Tovana.Modules.Pabbo;

/// <summary>The finger leaves a trail behind it, and small waves run off to both sides: water to stroke, a sky to write on.</summary>
public sealed class PabboTrailScene : Component
{
    private const float Apart = 45, WaveSeconds = 1, Drift = 60;

    private static readonly Picture s_wave = Picture.Draw("small wave", 60, 26, static p =>
        p.Stroke(Shape.Draw(static o => o.Move(-24, -7).Curve(0, 16, 24, -7)), Color.White, 8));

    public Color color = Color.White.WithAlpha(0.7f);
    public Picture waveSample = s_wave;

    /// <summary>The order of the trail among other things; the waves lie on it.</summary>
    public int order;

    private TrailRenderer? _trail;
    private Vector2 _last;

    protected override void OnUpdate()
    {
        var finger = Game.Screen.MainCamera!.ScreenToWorld(Game.Input.Position) is var place ? new Vector2(place.X, place.Y) : default;
        if (!Game.Input.IsDown())
            End();
        // Where the scene has an area for it, it ends at the edge.
        else if (Node.Get<Collider>() is not { } area || area.Bounds.Contains(finger))
            Draw(finger);
    }

    protected override void OnDisable() => End();

    private void Draw(Vector2 finger)
    {
        if (_trail is null)
        {
            _trail = new Node("trail", Node) { Position = new(finger, 0) }.Add<TrailRenderer>(trail =>
                (trail.Color, trail.StartWidth, trail.EndWidth, trail.SortingLayer, trail.SortingOrder) = (color, 0, 22, SortingLayers.Object, order));
            _last = finger;
        }
        _trail.Node.Position = new(finger, 0);
        if (Vector2.Distance(finger, _last) < Apart)
            return;
        var side = Vector2.Normalize(finger - _last) * Drift;
        SendWave(finger, new(-side.Y, side.X));
        SendWave(finger, new(side.Y, -side.X));
        _last = finger;
    }

    private void SendWave(Vector2 from, Vector2 way)
    {
        var wave = Node.Picture(waveSample, default, order: order + 1);
        (wave.Node.Position, wave.Node.LocalAngles) = (new(from + (way / 4), 0), new(0, 0, float.RadiansToDegrees(MathF.Atan2(-way.X, way.Y))));
        wave.Node.MoveBy(way, WaveSeconds);
        wave.FadeTo(0, WaveSeconds).OnComplete(wave.Node.Destroy);
    }

    private void End()
    {
        if (_trail is { } trail)
            trail.FadeTo(0, trail.Time).OnComplete(trail.Node.Destroy);
        _trail = null;
    }
}
