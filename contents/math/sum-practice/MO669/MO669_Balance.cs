namespace Tovana.Contents.Math.MO669.Scripts;

/// <summary>A balance that leans, since something is missing on its right pan.</summary>
public sealed class MO669_Balance : Component
{
    private const int InRow = 5, Order = 40;
    private const float Step = 66, Size = 62, QuestionHeight = 120, PutSeconds = 0.12f, SignHeight = 130, SignSeconds = 0.5f, LeastLean = 2.7f, MostLean = 3.2f;

    private MO669_Sum _sum = null!;
    private Balance _balance = null!;
    private Node[] _answer = [], _lights = [];
    private Node _question = null!, _equal = null!;
    private Task _sway = Task.CompletedTask;
    private bool _isComplete;

    /// <param name="first">What the first number counts on each side; the other picture is for the second one.</param>
    public static MO669_Balance Add(Node parent, MO669_Sum sum, Picture first, Picture second, Vector2 at, float size, Color color)
    {
        var own = new Node("weighing", parent) { LocalPosition = new(at, 0) }.Add<MO669_Balance>();
        (own._sum, own._balance) = (sum, own.Node.Balance(Vector2.Zero, size, color, Order - 10));
        var (known, found) = sum.Unknown == 0 ? (second, first) : (first, second);
        Put(own._balance.Left, first, 0, sum.First);
        Put(own._balance.Left, second, sum.First, sum.Second);
        Put(own._balance.Right, known, 0, sum.Known);
        own._answer = Put(own._balance.Right, found, sum.Known, sum.Found);
        var rows = (sum.Known + InRow - 1) / InRow;
        own._question = own._balance.Right.Picture(Things.NumberTile("", Colors.Yellow, TileLook.Asked), new(0, (rows * Step) + (QuestionHeight / 2)), QuestionHeight, Order + 5).Node;
        own._equal = own.Node.Sign("=", new(0, (Things.BalancePivot * size) + SignHeight), SignHeight, Order + 10);
        own._lights = [Light(own._balance.Left), Light(own._balance.Right)];
        foreach (var later in own._answer.Concat(own._lights).Append(own._equal))
            later.IsSwitchedOn = false;
        return own;
    }

    /// <summary>It leans to the full side, and sways a little until the other one is full, too.</summary>
    public async Task Lean()
    {
        await _balance.Weigh(_sum.Total, _sum.Known);
        _sway = Sway();
    }

    public void HighlightQuestion() => _question.Pulse(1.3f, 1, times: 2);

    /// <summary>What was missing comes, and it is level.</summary>
    public async Task SetHorizontal()
    {
        _isComplete = true;
        Node.Effect(Particles.Puff, order: Order + 12).PlayOnce(_question.Position);
        _question.IsSwitchedOn = false;
        foreach (var thing in _answer)
        {
            SoundLoader.PlaySfxFromKey(MO669_SoundKey.mo503_03_touch);
            thing.IsSwitchedOn = true;
            thing.Pulse(1.3f);
            await TrovikTaskUtility.Delay(PutSeconds, Node);
        }
        await _sway;
        SoundLoader.PlaySfxFromKey(MO669_SoundKey.mn415_done_3);
        await _balance.Weigh(_sum.Total, _sum.Total);
        SoundLoader.PlaySfxFromKey(MO669_SoundKey.mn415_done_2);
        foreach (var light in _lights)
            light.ExFadeActive(true, SignSeconds);
        await TrovikTaskUtility.Delay(SignSeconds, Node);
        await _equal.ExFadeActive(true, SignSeconds).Finished(Lifetime.Token);
        SoundLoader.PlaySfxFromKey(TrovikMathOperationCommonSound.d0262_04_smalldown);
        _equal.Pulse(1.4f);
        Node.Effect(Particles.Burst, order: Order + 12).PlayOnce(_equal.Position);
    }

    private async Task Sway()
    {
        for (var lean = LeastLean; !_isComplete; lean = LeastLean + MostLean - lean)
            await _balance.Weigh(lean, 0);
    }

    /// <summary>What shines around a pan when both are level.</summary>
    private static Node Light(Node pan) => pan.Find<SpriteRenderer>()!.Node.Picture(Things.BalancePan().Outline(Colors.Green), Vector2.Zero, order: Order - 10).Node;

    /// <summary>Things lie in rows of five, those that come later above the first.</summary>
    private static Node[] Put(Node pan, Picture thing, int from, int count) =>
        [.. Enumerable.Range(from, count).Select(i => pan.Picture(thing, new Vector2((i % InRow) - 2, (i / InRow) + 0.5f) * Step, Size, Order).Node)];
}
