namespace Tovana.Contents.Math.Fennik;

/// <summary>A bar above the game with a mark for each question. Whatever comes of a question flies up to its mark.</summary>
public sealed class FennikMathTopUI : Component
{
    private const float Apart = 84, MarkSize = 74, Height = 96, FlightSeconds = 1, HiddenBy = 200;
    private const int Order = 300;

    private readonly List<FennikMathTopUIProgressMark> _progressMarks = [];
    private FennikMathTopUIProgressMark _star = null!;

    public float showPosY, hidePosY, slideSeconds = 1;

    /// <summary>From where the stars fly up.</summary>
    public Vector2 startTrail;

    /// <summary>How wide it may be: more marks than fit are smaller.</summary>
    public float mostWidth = 1400;

    /// <summary>Puts it above the screen; it will come down to this place.</summary>
    public static FennikMathTopUI Add(Node parent, Vector2 at)
    {
        var bar = new Node("marks", parent) { LocalPosition = new(at.X, at.Y + HiddenBy, 0) }.Add<FennikMathTopUI>();
        (bar.showPosY, bar.hidePosY) = (at.Y, at.Y + HiddenBy);
        return bar;
    }

    public void SetInit(int stageCount)
    {
        var board = Picture.Draw($"marks {stageCount}", (stageCount * Apart) + 40, Height, p =>
        {
            p.Fill(Craft.Box(0, -3, (stageCount * Apart) + 34, Height - 8, Height / 2), Colors.Ink.WithAlpha(0.12f));
            p.Fill(Craft.Box(0, 2, (stageCount * Apart) + 34, Height - 10, Height / 2), Color.White);
        });
        Node.Picture(board, Vector2.Zero, Height, Order);
        Node.LocalScale = new(MathF.Min(1, mostWidth / board.Size.X));
        _progressMarks.AddRange(Arrange.Row(stageCount, Apart).Select(place => FennikMathTopUIProgressMark.Add(Node, place, MarkSize, Order + 1)));
        _star = FennikMathTopUIProgressMark.Add(Node.Parent!, startTrail, MarkSize, Order + 10);
        ResetGame();
    }

    public void ResetGame()
    {
        _progressMarks.ForEach(static mark => mark.SetState(EState.None));
        Node.ExSetLocalPositionY(hidePosY);
        _star.Node.IsSwitchedOn = false;
    }

    public Tween ShowUI() => Node.MoveLocalYTo(showPosY, slideSeconds);

    public void SetCurrentMark(int curIndex) => _progressMarks[curIndex].SetState(EState.Active);

    /// <summary>Tells what came of a question: the star that flies is pale where it wasn't solved.</summary>
    public async Task AddMark(bool isSuccess, int curIndex)
    {
        var (mark, state) = (_progressMarks[curIndex], isSuccess ? EState.Success : EState.Fail);
        _star.SetState(state);
        (_star.Node.LocalPosition, _star.Node.IsSwitchedOn) = (new(startTrail, 0), true);
        await _star.Node.JumpTo(mark.Node.Position, 120, FlightSeconds).Finished(Lifetime.Token);
        _star.Node.IsSwitchedOn = false;
        mark.SetState(state);
        Staticfunction_Fennik.TweenZeroDavi(mark.Node, 1.5f, 0.7f);
    }
}
