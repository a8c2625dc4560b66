namespace Tovana.Contents.Exp.E0761;

/// <summary>Things over a film that the child rubs away, each with a few strokes. With each stroke they tremble, and get smaller.</summary>
public sealed class E0761_4_Game : Component
{
    private const float Smallest = 0.6f, ComeSize = 0.9f, ComeSeconds = 0.95f, GoSeconds = 0.5f, FloatOffSeconds = 1.5f, SoundSeconds = 0.35f, DriftSeconds = 1.8f, Margin = 150;

    private static readonly Vector2 s_drift = new(0, 16);

    private readonly List<Rubbing> _things = [];
    private string _sound = "";
    private double _lastSound = double.MinValue;

    /// <summary>Around a single thing, where a sweep may begin, too.</summary>
    private Node? _around;

    /// <summary>Whether they float, and don't lie still.</summary>
    public bool drifts;

    public bool IsClear => _things.TrueForAll(static thing => thing.IsFinished);

    /// <param name="layer">Where they lie; hidden until their turn comes.</param>
    /// <param name="strokes">How many each of them needs.</param>
    /// <param name="sound">The key of what is heard while they are rubbed.</param>
    /// <param name="look">What lies there.</param>
    /// <param name="height">How high it is.</param>
    /// <param name="places">The middle of each.</param>
    public static E0761_4_Game Add(Node layer, int strokes, string sound, Picture look, float height, params IReadOnlyList<Vector2> places)
    {
        layer.IsSwitchedOn = false;
        return layer.Add<E0761_4_Game>(game =>
        {
            game._sound = sound;
            var size = new Vector2(MathF.Round(height * look.Size.X / look.Size.Y), height);
            // Several lie so near to each other that one sweep goes over them all.
            var wiper = places.Count == 1 ? null : E0761_Wiper.Add(layer, places.Select(at => Rect.Around(at, size)).Aggregate(static (all, one) => all.Union(one)).Grow(Margin));
            foreach (var at in places)
            {
                var thing = layer.Picture(look, at, height).Node;
                thing.Area(size);
                if (wiper is null)
                    (game._around = new("around", thing)).Area(size + new Vector2(2 * Margin));
                game._things.Add(Rubbing.Add(thing, strokes, wiper));
            }
        });
    }

    /// <summary>Their turn has come.</summary>
    public void Appear()
    {
        Node.IsSwitchedOn = true;
        foreach (var thing in _things)
            thing.Node.PopUp(ComeSeconds, ComeSize);
        if (drifts)
            Node.MoveBy(s_drift, DriftSeconds).Ease(Ease.InOutSine).BackAndForth();
    }

    /// <summary>The wind takes what is left.</summary>
    public Task BlowAway(CancellationToken token)
    {
        var seconds = drifts ? FloatOffSeconds : GoSeconds;
        foreach (var thing in _things.Where(static thing => !thing.IsFinished))
        {
            thing.Enabled = false;
            thing.Node.ExFadeActive(false, seconds);
        }
        return Wait.Seconds(seconds, token);
    }

    protected override void OnCreate()
    {
        foreach (var thing in _things)
        {
            var strokes = 0;
            thing.Rubbed += () =>
            {
                Sound();
                if (thing.Strokes == strokes || thing.IsFinished)
                    return;
                strokes = thing.Strokes;
                thing.Node.ShakePlace(new(10, 4));
                var size = float.Lerp(1, Smallest, thing.Progress);
                thing.Node.ScaleTo(size, GoSeconds / 2);
                // Whoever always sweeps over the same way goes on beside what has become small.
                _around?.ScaleTo(1 / size, GoSeconds / 2);
            };
            thing.Finished += () => Vanish(thing.Node);
        }
    }

    private void Sound()
    {
        if (Game.Clock.Time < _lastSound + SoundSeconds)
            return;
        _lastSound = Game.Clock.Time;
        SoundLoader.PlaySfxFromKey(_sound);
    }

    private void Vanish(Node thing)
    {
        SoundLoader.PlaySfxFromKey(E0761_SoundKey.pop);
        Node.Effect(Particles.Puff, order: 5).PlayOnce(thing.Position);
        thing.ExFadeActive(false, GoSeconds);
    }
}
