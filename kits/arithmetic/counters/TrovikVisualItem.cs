namespace Tovana.Modules.Common.Trovik._7th.MathOperation.Visual;

/// <summary>One of the things that are counted beside a sum, or a pack of ten.</summary>
public sealed class TrovikVisualItem : Askable
{
    private const float Speed = 600, AwaySeconds = 0.5f, BlinkSeconds = 0.6f, Rise = 60;
    private const int OrderInFlight = 200;

    /// <summary>What it counts: 1, or 10 for a pack.</summary>
    public int digit = 1;

    public SpriteRenderer Picture { get; private set; } = null!;

    internal static TrovikVisualItem Make(Node parent, CounterLook look, int digit, Vector2 at, int order)
    {
        var picture = digit == 1 ? look.One : look.Tens;
        var node = new Node(digit == 1 ? "one" : "ten", parent) { LocalPosition = new(at, 0) };
        var item = node.Add<TrovikVisualItem>(own => own.digit = digit);
        item.Picture = node.Picture(picture, Vector2.Zero, digit == 1 ? look.Size : picture.Size.Y, order);
        return item;
    }

    /// <summary>Lets some light up together.</summary>
    internal static Task Blink(IReadOnlyList<TrovikVisualItem> items)
    {
        SoundLoader.PlayFromKey(TrovikMathOperationCommonSound.mo661_blink_cut);
        foreach (var item in items)
            item.Node.Pulse(1.2f, BlinkSeconds);
        return TrovikTaskUtility.Delay(BlinkSeconds, items.FirstOrDefault()?.Node);
    }

    /// <summary>The last ones are taken away, and still seen: they are pale, or one would count them, too.</summary>
    public static void Pale(IEnumerable<TrovikVisualItem> items, int taken)
    {
        foreach (var item in items.TakeLast(taken))
            item.Picture.ExSetAlpha(0.3f);
    }

    /// <summary>Falls to another place, which is home from then on.</summary>
    public async Task Drop(Node home, Vector2 place)
    {
        Node.SetParent(home);
        Picture.SortingOrder += OrderInFlight;
        SoundLoader.PlayFromKey(TrovikMathOperationCommonSound.c0161_09_footstep);
        var goal = home.ToWorld(new Vector3(place, 0));
        await Node.MoveTo(goal, Vector3.Distance(Node.Position, goal) / Speed).Ease(Ease.InOutQuad).Finished(Lifetime.Token);
        Picture.SortingOrder -= OrderInFlight;
        Node.Pulse(new Vector2(1.12f, 0.88f), 0.2f);
    }

    /// <summary>It is taken away: it rises and is gone.</summary>
    public void Substract()
    {
        Node.MoveBy(new(0, Rise), AwaySeconds);
        Node.ExFadeActive(false, AwaySeconds);
    }
}
