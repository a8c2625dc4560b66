namespace Tovana.Contents.Coding.C0264;

/// <summary>Tea in the garden. The child counts its biscuits, and a pie shows which kind there are more of.</summary>
public sealed class C0264_Stage04 : BakerStage, IKnowsNextMoves
{
    private const float RiseSeconds = 1, LookSeconds = 1, PieSize = 400, BiteSize = 120;

    public IReadOnlyList<C0264_Stage04Cookie> cookies = [];

    /// <summary>Where the pie comes to, and from where.</summary>
    public Vector2 pieShowPos, pieHidePos;

    /// <summary>Who has come for tea.</summary>
    public IReadOnlyList<SkeletonRenderer> guests = [];

    /// <summary>How many are counted of each kind.</summary>
    internal IReadOnlyDictionary<Cream, TextRenderer> counters = new Dictionary<Cream, TextRenderer>();

    private readonly Dictionary<Cream, int> _counted = [];

    private int Strawberries => customShareData.MadeStrawberryCookieCount;

    protected override Picture? Missing => cookies.Index().Where(static one => !one.Item.IsActivated)
        .OrderByDescending(one => customShareData.Creams[one.Index] == Cream.Strawberry)
        .Select(one => Biscuits.Decorated(one.Index, customShareData.Creams[one.Index])).FirstOrDefault();

    private string Result => Strawberries.CompareTo(Biscuits.Count - Strawberries) switch
    {
        > 0 => C0264_SoundKey.kr_c0264_mini_15,
        0 => C0264_SoundKey.kr_c0264_mini_16,
        _ => C0264_SoundKey.kr_c0264_mini_17,
    };

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact is { CanInteractAndNotInteracting: true } ? cookies.Where(static cookie => !cookie.IsActivated).Select(static cookie => new Move.Tap(cookie.Node)) : [];

    /// <summary>One sees the biscuits as the child has decorated them, as soon as the cover goes.</summary>
    public override void ActivateStage()
    {
        base.ActivateStage();
        foreach (var (i, cookie) in cookies.Index())
        {
            var cream = customShareData.Creams[i];
            cookie.Node.Picture(Biscuits.Icing(i, cream), default, C0264Scene.OnPlate, order: 33);
            var touch = WhenTapped(cookie.Node, () => Count(cookie, cream));
            touch.OnClick += (_, _) => touch.Enabled = false;
        }
        // Whoever points at the kind on its board has to count first.
        foreach (var counter in counters.Values)
            OnlyShown.Add(counter.Node.Parent!, C0264_SoundKey.CountFirst);
    }

    protected override Task Run()
    {
        mini.State.PlayOnce("happy");
        GiveTask(C0264_SoundKey.kr_c0264_mini_10);
        ShowHow();
        return Task.CompletedTask;
    }

    private void Count(C0264_Stage04Cookie cookie, Cream cream)
    {
        Hit();
        SoundLoader.PlaySfxFromKey(C0264_SoundKey.TouchObject);
        cookie.Activate();
        _counted[cream] = _counted.GetValueOrDefault(cream) + 1;
        counters[cream].Text = $"{_counted[cream]}";
        counters[cream].Node.Pulse(1.3f);
        if (cookies.All(static cookie => cookie.IsActivated))
            Compare().Forget();
    }

    private async Task Compare()
    {
        CloseTurn();
        var pie = Pie.Add(Node, pieHidePos, PieSize, [.. counters.Keys.Where(_counted.ContainsKey).Select(cream => new GraphKind(cream.Topping, cream.Color, _counted[cream]))], order: 4);
        await Tell(C0264_SoundKey.kr_c0264_mini_14);
        await pie.Node.MoveLocalTo(pieShowPos, RiseSeconds).Ease(Ease.OutBack).Finished(Visit);
        mini.LookAt(pie.Node);
        await Pause(0.5f);
        foreach (var part in pie.Parts)
        {
            await pie.Serve(part, static _ => { }, Visit);
            await Pause(0.5f);
        }
        await pie.Finish(Visit);
        mini.LookAt(null);
        await Explain(Result, [.. pie.Parts.Select(static part => part.Node)]);
        await Pause(LookSeconds);
        foreach (var (i, guest) in guests.Index())
        {
            guest.Hold(Biscuits.Decorated(i, customShareData.Creams[i]), BiteSize);
            guest.State.Set(0, "eat", loop: true);
        }
        await Tell(C0264_SoundKey.kr_c0264_mini_06);
        CompleteStage();
    }
}
