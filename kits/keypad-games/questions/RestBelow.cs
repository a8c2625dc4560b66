namespace Tovana.Contents.Math.Fennik;

/// <summary>Below the answer of a sum stand two numbers that make it together: what is left of one part, and the other part, which comes to it.</summary>
public sealed class RestBelow : Component
{
    public const float Seconds = 0.5f;

    private const float Below = -205, SignRoom = 96, SignHeight = 84, Margin = 32;
    private const int Order = 100;

    /// <summary>What comes with the other part: the sign, and a board below all three.</summary>
    private Node _frame = null!;
    private Vector2 _place;

    /// <summary>What is left.</summary>
    public NumberBox Left { get; private set; } = null!;

    /// <summary>What joins it.</summary>
    public NumberBox Rest { get; private set; } = null!;

    public static RestBelow Add(TrovikNumberFormula formula, string rest, string left)
    {
        var below = new Node("rest", formula.Node).Add<RestBelow>();
        var right = formula.Answers[^1].Node.LocalPosition.X;
        var signX = right - ((NumberBox.WidthOf(left) + SignRoom) / 2);
        below._place = new(signX - ((NumberBox.WidthOf(rest) + SignRoom) / 2), Below);
        below.Left = NumberBox.Make<TrovikNumberAnswerBox>(below.Node, left, new(right, Below), order: Order);
        below.Left.Show(TileLook.Asked);
        below.Rest = NumberBox.Make<TrovikNumberAnswerBox>(below.Node, rest, below._place, order: Order + 1);
        below._frame = new Node("frame", below.Node);
        below._frame.Sign("+", new(signX, Below), SignHeight, Order - 9);
        var width = NumberBox.WidthOf(rest) + SignRoom + NumberBox.WidthOf(left);
        var board = Things.Board(width + Margin, TrovikNumber.Height + Margin);
        below._frame.Picture(board, new(right + ((NumberBox.WidthOf(left) - width) / 2), Below), order: Order - 10);
        foreach (var part in new[] { below.Left.Node, below.Rest.Node, below._frame })
            part.IsSwitchedOn = false;
        return below;
    }

    /// <summary>The other part comes from where it was.</summary>
    public async Task Join(Vector3 from)
    {
        (Rest.Node.Position, Rest.Node.IsSwitchedOn) = (from, true);
        await Rest.Node.MoveLocalTo(_place, Seconds).Finished(Lifetime.Token);
        await _frame.ExFadeActive(true, Seconds).Finished(Lifetime.Token);
    }

    public Task Hide() => Node.ExFadeActive(false, Seconds).Finished(Lifetime.Token);
}
