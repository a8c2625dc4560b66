namespace Tovana.Lobby.Intro.Script;

/// <summary>Rings that spread from something that sounds, a new one every half second.</summary>
public sealed class Intro_Wave : Component
{
    private const int Count = 15;
    private const float Interval = 0.5f, GrowSeconds = 3, FadeSeconds = 2, Growth = 1.5f;

    private readonly List<Image> _rings = [];
    private float _delay;
    private int _next;

    /// <summary>Lets them spread from the middle of a part.</summary>
    public static Intro_Wave Create(Component parent, Sprite ring)
    {
        var waves = parent.Box("Waves").Place(Corner.Middle).Node.Add<Intro_Wave>();
        for (var i = 0; i < Count; i++)
        {
            var image = waves.Image(ring, "Wave").Place(Corner.Middle);
            (image.Color, image.IsTarget) = (Color.White.WithAlpha(0), false);
            waves._rings.Add(image);
        }
        return waves;
    }

    protected override void OnUpdate()
    {
        _delay -= Game.Clock.Step;
        if (_delay >= 0)
            return;
        _delay = Interval;
        var ring = _rings[_next];
        _next = (_next + 1) % Count;
        (ring.Color, ring.Node.LocalScale) = (Color.White, Vector3.One);
        ring.Node.ScaleTo(Growth, GrowSeconds);
        ring.FadeTo(0, FadeSeconds);
    }
}
