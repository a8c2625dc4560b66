namespace Tovana.Contents.Math.MO670.Scripts;

/// <summary>A way to write three numbers, in a row or below each other, with what the first two lead to beside them.</summary>
public sealed class MO670_Notation : Component
{
    private const float FadeSeconds = 0.8f, ComeSeconds = 0.6f;

    private SplitLine _toBranch = null!, _toThird = null!;
    private Vector3 _home;
    private bool _leadsOn;

    /// <summary>The sign between the first two numbers, which goes with them.</summary>
    public Node? sign;

    /// <summary>The three numbers, what the first two lead to, and the answer.</summary>
    public IReadOnlyList<NumberBox> Boxes { get; private set; } = [];

    public NumberBox Branch => Boxes[3];

    public NumberBox Answer => Boxes[4];

    private IEnumerable<Node> FirstStep => new[] { Boxes[0].Node, Boxes[1].Node, _toBranch.Node, sign }.OfType<Node>();

    /// <param name="sum">The node of the sum that was laid.</param>
    /// <param name="branch">Where the first two lead to.</param>
    public static MO670_Notation Add(Node sum, IReadOnlyList<NumberBox> terms, NumberBox answer, int between, Vector2 branch, int order)
    {
        var notation = sum.Add<MO670_Notation>();
        notation.Boxes = [.. terms, NumberBox.Make<TrovikNumberAnswerBox>(sum, $"{between}", branch, order: order + 10), answer];
        notation._home = notation.Branch.Node.LocalPosition;
        notation._toBranch = SplitLine.Between(sum, Colors.Purple, order - 5, notation.Branch, terms[0], terms[1]);
        // Two of them grow at once, and one is heard.
        notation._toBranch.sound = "";
        notation._toThird = notation.LineToThird(sum, terms[2], order - 5);
        notation.Branch.Node.IsSwitchedOn = false;
        return notation;
    }

    /// <summary>The first two numbers lead to a question, or to a place for what is found elsewhere.</summary>
    public Task ShowBranch()
    {
        Branch.Show(TileLook.Asked);
        Branch.Node.ExFadeActive(true, ComeSeconds);
        return _toBranch.Draw();
    }

    /// <summary>What was found takes the place of the first two numbers.</summary>
    public async Task Collapse()
    {
        foreach (var gone in FirstStep)
            gone.ExFadeActive(false, FadeSeconds);
        await Branch.Node.MoveLocalTo(Boxes[1].Node.LocalPosition, FadeSeconds).After(FadeSeconds).Finished(Lifetime.Token);
    }

    /// <summary>What was found leads on to the third number.</summary>
    public Task LeadOn()
    {
        _leadsOn = true;
        Show(TileLook.Plain, 0, 1);
        return _toThird.Draw();
    }

    /// <summary>Shows all of it once more, as it was found, with both steps.</summary>
    public void Restore()
    {
        Branch.Node.LocalPosition = _home;
        if (!_leadsOn)
            _toThird.Draw().Forget();
        foreach (var part in FirstStep)
            part.ExFadeActive(true, FadeSeconds);
        Show(TileLook.Plain, 0, 1, 2, 3, 4);
    }

    public void Show(TileLook look, params IEnumerable<int> boxes)
    {
        foreach (var i in boxes)
            Boxes[i].Show(look);
    }

    /// <summary>In a column it comes from the side, since another number stands above the third.</summary>
    private SplitLine LineToThird(Node sum, NumberBox third, int order)
    {
        var (from, to) = (_home.AsVector2(), third.Node.LocalPosition.AsVector2());
        return Boxes[0].Node.LocalPosition.X == to.X
            ? SplitLine.Make(sum, Colors.Purple, order, (from - new Vector2(0, TrovikNumber.Height / 2), to + new Vector2(TrovikNumber.Width / 2, 0)))
            : SplitLine.Between(sum, Colors.Purple, order, third, Branch);
    }
}
