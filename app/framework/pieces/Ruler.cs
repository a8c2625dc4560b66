using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A ruler, or a tape that runs out of its case. Its place is the zero at the edge with which one measures.</summary>
public sealed class Ruler : Component
{
    private const float Margin = 26, MarkWidth = 7, SmallMarkWidth = 4;

    private readonly List<(SpriteRenderer Mark, TextRenderer Number)> _marks = [];
    private readonly List<Node> _steps = [];
    private SpriteRenderer _band = null!;
    private Node? _case;
    private float _reach;

    public RulerLook Look { get; private set; } = null!;

    /// <summary>The colour of marks that glow.</summary>
    public Color GlowColor { get; set; } = Color.Rgb(0xE5342B);

    /// <summary>The colour of the last mark that glows, if it is another one.</summary>
    public Color? EndColor { get; set; }

    /// <summary>How far a tape has run out, in its own measure; a ruler is always whole.</summary>
    public float Reach
    {
        get => _reach;
        set
        {
            _reach = value;
            if (_case is null)
                return;
            var length = value / Look.Step * Look.Apart;
            _band.Size = Look.Stands ? new(Look.Width, length) : new(length, Look.Width);
            _band.Node.LocalPosition = new(Place(length / 2, Look.Width / 2), 0);
            _case.LocalPosition = new(Place(length, Look.Width / 2), 0);
            foreach (var (i, step) in _steps.Index())
                step.IsSwitchedOn = value >= i * Look.Step;
        }
    }

    internal static Ruler Add(Node parent, RulerLook look, Vector2 at, int order)
    {
        var ruler = new Node(look.IsTape ? "measuring tape" : "ruler", parent) { LocalPosition = new(at, 0) }.Add<Ruler>();
        ruler.Draw(look, order);
        return ruler;
    }

    /// <summary>Where so much is on the scale, in the world.</summary>
    public Vector3 At(float measure) => Node.ToWorld(new Vector3(Place(measure / Look.Step * Look.Apart, 0), 0));

    /// <summary>Lets the marks up to this measure glow, the zero too, and all others not; below zero none does.</summary>
    public void Glow(float measure)
    {
        foreach (var (i, (mark, number)) in _marks.Index())
            mark.Color = number.Color = i * Look.Step > measure ? Colors.Ink : (i + 1) * Look.Step > measure ? EndColor ?? GlowColor : GlowColor;
    }

    /// <summary>Counts along the scale: from the first mark after zero on they glow one by one, and swell.</summary>
    /// <param name="each">Told of each mark as it begins to glow.</param>
    public async Task CountTo(float measure, float secondsEach, CancellationToken token, Action<int>? each = null)
    {
        for (var i = 1; i < _marks.Count && i * Look.Step <= measure; i++)
        {
            Glow(i * Look.Step);
            _marks[i].Number.Node.Pulse(1.5f, secondsEach);
            each?.Invoke(i * Look.Step);
            await Wait.Seconds(secondsEach, token);
        }
    }

    /// <summary>A tape runs out to this measure, or back.</summary>
    public Task RunTo(float measure, float seconds) =>
        Tween.Value(() => Reach, reach => Reach = reach, measure, seconds).On(Node).Ease(Ease.InOutQuad).Finished(Lifetime.Token);

    private void Draw(RulerLook look, int order)
    {
        Look = look;
        var length = look.Length + (2 * Margin);
        var body = look.IsTape ? Things.TapeBand(look.Width, look.Stands, look.Color)
            : look.Stands ? Things.RulerBody(look.Width, length, look.Color) : Things.RulerBody(length, look.Width, look.Color);
        _band = Node.Picture(body, Place(look.Length / 2, look.Width / 2), order: order);
        _band.Enabled = !look.IsBare;
        for (var i = 0; i <= look.Marks; i++)
            AddStep(i, order + 1);
        if (look.Unit.Length > 0)
            _steps[0].Words(look.Unit, Place(look.Apart * 0.5f, look.Width * 0.66f), look.NumberSize * 0.8f, Colors.Ink, order + 1);
        if (!look.IsTape)
        {
            _reach = look.Marks * look.Step;
            return;
        }
        var box = Things.TapeCase();
        _case = Node.Picture(box, default, look.Width * 1.5f, order + 3).Node;
        Reach = 0;
    }

    /// <summary>A numbered mark, and the small ones before it.</summary>
    private void AddStep(int index, int order)
    {
        var step = new Node($"mark {index * Look.Step}", Node) { LocalPosition = new(Place(index * Look.Apart, 0), 0) };
        _steps.Add(step);
        for (var part = 1; index > 0 && part < Look.Parts; part++)
            Mark(-part * Look.Apart / Look.Parts, part * 2 == Look.Parts ? 0.24f : 0.16f, SmallMarkWidth);
        // A tape begins at its zero, which would hang over the end.
        var inside = index == 0 && Look.IsTape ? Look.NumberSize * 0.4f : 0;
        var number = step.Words($"{index * Look.Step}", Place(inside, Look.Width * 0.64f), Look.NumberSize, Color.White, order + 1);
        number.Color = Colors.Ink;
        _marks.Add((Mark(0, 0.34f, MarkWidth), number));

        SpriteRenderer Mark(float along, float share, float width)
        {
            var depth = Look.Width * share;
            var picture = Look.Stands ? Things.ScaleMark(depth, width) : Things.ScaleMark(width, depth);
            var mark = step.Picture(picture, Place(along, depth / 2), order: order);
            mark.Color = Colors.Ink;
            return mark;
        }
    }

    /// <summary>So far along the scale, and so far from its edge into it.</summary>
    private Vector2 Place(float along, float depth) => Look.Stands ? new(-depth, along) : new(along, -depth);
}
