namespace Tovana.Modules.Pouring;

/// <summary>A juice machine on legs: fruit falls into its funnel, it shakes, and juice runs into the glasses below its taps.</summary>
public sealed class JuiceMachine : Component
{
    private const float GlassWidth = 108, GlassHeight = 170, Middle = 355, Funnel = 110, InFunnel = 90, JumpHeight = 130, JumpSeconds = 0.9f, SinkSeconds = 0.4f, FallsFrom = 10;

    private Node _body = null!;

    /// <summary>One below each tap, from the left.</summary>
    public IReadOnlyList<MeasuringGlass> Glasses { get; private set; } = [];

    /// <param name="parent">What it stands in.</param>
    /// <param name="at">The middle of its feet.</param>
    /// <param name="color">Its colour.</param>
    /// <param name="taps">How many glasses it fills at once.</param>
    /// <param name="order">That of its legs; it takes the next nine, too. What it takes has to lie behind it.</param>
    public static JuiceMachine Add(Node parent, Vector2 at, Color color, int taps, int order)
    {
        var machine = new Node("juice machine", parent) { LocalPosition = new(at, 0) }.Add<JuiceMachine>();
        machine.Build(color, taps, order);
        return machine;
    }

    /// <summary>Something jumps into the funnel, and is gone.</summary>
    public async Task Take(Node fruit, CancellationToken token)
    {
        var size = fruit.Find<SpriteRenderer>()!.Bounds.Size;
        fruit.ScaleTo(InFunnel / MathF.Max(size.X, size.Y), JumpSeconds);
        await fruit.JumpTo(_body.ToWorld(new Vector3(0, Funnel, 0)), JumpHeight, JumpSeconds).Finished(token);
        await fruit.MoveBy(new(0, -Funnel), SinkSeconds).Finished(token);
        fruit.IsSwitchedOn = false;
    }

    /// <summary>It shakes, and fills all its glasses.</summary>
    public async Task Squeeze(Color juice, float seconds, CancellationToken token)
    {
        _body.ShakePlace(new(12, 8), seconds);
        await Task.WhenAll(Glasses.Select(glass => glass.Fill(1, juice, seconds, token, FallsFrom)));
    }

    private void Build(Color color, int taps, int order)
    {
        var look = Things.JuiceMachine(color, taps, isEmpty: true);
        Node.Picture(Legs(look.Size.X, color), new(0, Middle / 2), Middle, order);
        _body = Node.Picture(look, new(0, Middle), order: order + 5).Node;
        Glasses = [.. Arrange.Row(taps, Things.TapsApart).Select(at => MeasuringGlass.Add(Node, new(GlassWidth, GlassHeight), at + new Vector2(0, 12), order + 2))];
    }

    private static Picture Legs(float width, Color color) => Picture.Draw($"legs of a juice machine {width} {color}", width + 40, Middle, p =>
    {
        // A plain back wall, before which one sees how full the glasses are.
        p.Fill(Craft.Box(0, -20, width - 30, Middle - 40, 10), Colors.Cream.Darker(0.06f));
        foreach (var side in new[] { -1, 1 })
            p.Fill(Craft.Box(side * ((width / 2) - 12), 0, 22, Middle, 8), Colors.Steel.Darker(0.15f));
        p.Solid(Craft.Box(0, (-Middle / 2) + 12, width + 36, 24, 12), color.Darker(0.2f), 6);
    });
}
