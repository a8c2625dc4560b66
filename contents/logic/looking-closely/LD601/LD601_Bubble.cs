namespace Tovana.Contents.Logic.LD601;

/// <summary>Shows each fruit that somebody wants, and a tick on those that it has had.</summary>
public sealed class LD601_Bubble : Component
{
    private const float Height = 120, Apart = 136, TickHeight = 74, ShowSeconds = 1, TickSeconds = 0.5f, BiteSeconds = 1;

    private readonly List<Node> _ticks = [];
    private int _had;

    public static LD601_Bubble Add(Node stage, Picture fruit, int count, Vector2 at, int order)
    {
        var row = Engine.Picture.Draw($"{count} {fruit.Name}", Apart * count, Height, p =>
        {
            foreach (var spot in Arrange.Row(count, Apart))
                p.Draw(fruit, Rect.Around(spot, fruit.Size * (Height / MathF.Max(fruit.Size.X, fruit.Size.Y))));
        });
        var picture = row.InBubble(-0.8f);
        var bubble = stage.Picture(picture, at, order: order).Node.Add<LD601_Bubble>();
        foreach (var spot in Arrange.Row(count, Apart))
        {
            var tick = bubble.Node.Picture(Pictures.Get("check mark button"), spot + new Vector2(36, -30), TickHeight, order + 1).Node;
            tick.IsSwitchedOn = false;
            bubble._ticks.Add(tick);
        }
        bubble.Node.IsSwitchedOn = false;
        return bubble;
    }

    public void Show()
    {
        Node.PopUp(ShowSeconds);
    }

    /// <summary>One more is eaten, and gets its tick when it is swallowed.</summary>
    public async Task SetCorrect()
    {
        var tick = _ticks[_had++];
        await Wait.Seconds(BiteSeconds, Lifetime.Token);
        tick.IsSwitchedOn = true;
        tick.ScaleTo(tick.LocalScale, TickSeconds).From(tick.LocalScale * 3);
    }
}
