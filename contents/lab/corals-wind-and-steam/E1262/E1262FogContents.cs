namespace Tovana.Contents.Exp.E1262;

/// <summary>A bank of fog over the boat. Rubbing drives it apart, and it thins.</summary>
public sealed class E1262FogContents : Component
{
    public const float PuffHeight = 520;

    private const int Strokes = 5;
    private const float ThinsAt = 0.4f, Thin = 0.6f, ThinSeconds = 1.5f, Way = 260, DriftSeconds = 0.3f, ClearSeconds = 1.2f, Height = 170, Away = 1500;

    /// <summary>As far as one sees it.</summary>
    private static readonly Vector2 s_area = new(1920, 720);

    private Node[] _puffs = [];
    private bool _isThin;

    /// <summary>Where it lies, from the back to the front.</summary>
    public static Vector2[] Places { get; } = [new(-760, 300), new(760, 290), new(-330, 330), new(350, 340), new(-620, 40), new(640, 20), new(-150, 90), new(210, 60)];

    /// <summary>A soft piece of fog.</summary>
    public static Picture Puff { get; } = Picture.Draw("puff of fog", 900, PuffHeight, static p =>
    {
        foreach (var (x, y, size) in new[] { (-230f, -30f, 210f), (230, -30, 210), (0, 20, 235), (-110, -60, 190), (120, -60, 190) })
            p.Fill(Shape.Circle(new(x, y), size), Paint.Radial(new(x, y), size, Color.Rgb(0xF4F8FB, 0.92f), Color.Rgb(0xEDF3F8, 0.72f), Color.Rgb(0xEDF3F8, 0)));
    });

    public Rubbing Rubbing { get; private set; } = null!;

    public static E1262FogContents Add(Node parent)
    {
        var node = new Node("fog", parent, false) { LocalPosition = new(0, Height, 0) };
        node.Area(s_area);
        return node.Add<E1262FogContents>(fog =>
        {
            fog._puffs = [.. Places.Select((at, i) => node.Picture(Puff, at - new Vector2(0, Height), PuffHeight, order: i).Node)];
            fog.Rubbing = Rubbing.Add(node, Strokes);
            fog.Rubbing.countsStrokes = true;
        });
    }

    /// <summary>All of it has been rubbed away, and the last of it drifts off.</summary>
    public async Task Clear(CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(E1262_SoundKey.SmogOut);
        foreach (var puff in _puffs)
        {
            Game.Tweens.Kill(puff);
            puff.MoveBy(new(puff.LocalPosition.X < 0 ? -Away : Away, 0), ClearSeconds);
            puff.ExFadeTo(0, ClearSeconds);
        }
        await Wait.Seconds(ClearSeconds, token);
        Node.IsSwitchedOn = false;
    }

    protected override void OnCreate() => Rubbing.Rubbed += Part;

    /// <summary>Each stroke drives it a little further apart, and the second one thins it.</summary>
    private void Part()
    {
        foreach (var (puff, at) in _puffs.Zip(Places))
            puff.MoveLocalTo(new Vector2(at.X + (MathF.Sign(at.X) * Way * Rubbing.Progress), at.Y - Height), DriftSeconds);
        if (_isThin || Rubbing.Progress < ThinsAt)
            return;
        _isThin = true;
        foreach (var puff in _puffs)
            puff.ExFadeTo(Thin, ThinSeconds);
        SoundLoader.PlaySfxFromKey(E1262_SoundKey.SmogOut);
    }
}
