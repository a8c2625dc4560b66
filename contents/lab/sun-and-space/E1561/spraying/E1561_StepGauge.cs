namespace Tovana.Contents.Exp.E1561;

/// <summary>Ten drops that turn blue, one with each spray.</summary>
public sealed class E1561_StepGauge : Component
{
    public const int MaxStepCount = 10;

    private const float Apart = 37, DropSize = 42;

    private static readonly Picture s_on = Pictures.Get("droplet"), s_off = s_on.Silhouette(Color.Rgb(0xD9DDE6));

    private IReadOnlyList<SpriteRenderer> _drops = [];

    public static E1561_StepGauge Add(Node parent, Vector2 at, int order)
    {
        var board = parent.Picture(Things.Board((MaxStepCount * Apart) + 24, 64), at, order: order);
        return board.Node.Add<E1561_StepGauge>(gauge =>
            gauge._drops = [.. Arrange.Row(MaxStepCount, Apart).Select(place => board.Node.Picture(s_off, place, DropSize, order + 1))]);
    }

    public void SetOnProgress(int count)
    {
        foreach (var (i, drop) in _drops.Index())
            drop.Sprite = new Sprite(i < count ? s_on : s_off) { PixelsPerUnit = drop.Sprite!.PixelsPerUnit };
        _drops[count - 1].Node.Pulse(1.5f);
    }
}
