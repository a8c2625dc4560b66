namespace Tovana.Modules.Common.Trovik._7th.MathOperation.Number;

/// <summary>
/// A cloud below a sum in which the first number falls into a ten and the rest. What is taken away comes from the ten, and the rest then
/// joins what is left of it.
/// </summary>
public sealed class TrovikNumberCloud : Component
{
    private const float FadeSeconds = 0.6f, MoveSeconds = 1.2f, MergeSeconds = 0.8f, BlinkSeconds = 0.5f, Apart = 112, SignHeight = 90;

    private Node _whole = null!, _cloud = null!, _plus = null!, _bottomPlus = null!, _bottomBlank = null!;
    private SplitLine _line = null!;
    private TrovikNumberQuestionBox _bottomNumber = null!;
    private Vector3 _bottomPlace;

    /// <summary>Said when the cloud comes.</summary>
    public string showNarration = "";

    /// <summary>The ten.</summary>
    public TrovikNumberQuestionBox Number1 { get; private set; } = null!;

    /// <summary>The rest.</summary>
    public TrovikNumberQuestionBox Number2 { get; private set; } = null!;

    /// <param name="whole">The number that falls into its parts.</param>
    /// <param name="below">How far below the sum it hangs.</param>
    /// <param name="answer">Where the answer stands: the rest will join it there.</param>
    internal static TrovikNumberCloud Make(Node formula, Node whole, string ten, string rest, float below, Vector2 answer, int order)
    {
        var (cloud, term) = (new Node("cloud", formula).Add<TrovikNumberCloud>(), whole.LocalPosition.AsVector2());
        cloud._whole = whole;
        var (middle, picture) = (new Vector2(term.X, term.Y + below), Things.Cloud(470, 230));
        cloud._line = SplitLine.Make(cloud.Node, Colors.Yellow, order - 5, (term - new Vector2(0, TrovikNumber.Height / 2), middle + new Vector2(0, 100)));
        cloud._cloud = new Node("parts", cloud.Node) { LocalPosition = new(middle, 0) };
        cloud._cloud.Picture(picture, Vector2.Zero, order: order - 3);
        cloud.Number1 = NumberBox.Make<TrovikNumberQuestionBox>(cloud._cloud, ten, new(-Apart + 10, 0), order: order);
        cloud.Number2 = NumberBox.Make<TrovikNumberQuestionBox>(cloud._cloud, rest, new(Apart + 20, 0), order: order);
        cloud._plus = cloud._cloud.Sign("+", new(Apart * 0.42f, 0), SignHeight * 0.8f, order);
        // The board of the sum grows by the room for the rest.
        cloud._bottomPlus = new Node("rest", cloud.Node);
        var board = Things.Board(300, TrovikNumber.Height + 44);
        cloud._bottomPlus.Picture(board, answer + new Vector2(138, 0), order: order - 21);
        cloud._bottomPlus.Sign("+", answer + new Vector2(104, 0), SignHeight, order);
        cloud._bottomNumber = NumberBox.Make<TrovikNumberQuestionBox>(cloud.Node, rest, answer + new Vector2(208, 0), order: order + 5);
        cloud._bottomPlace = cloud._bottomNumber.Node.LocalPosition;
        cloud._bottomBlank = cloud.Node.Picture(Things.NumberTile("", Colors.Yellow, TileLook.Empty, TrovikNumber.Width), answer, order: order + 6).Node;
        foreach (var part in new[] { cloud._cloud, cloud._bottomPlus, cloud._bottomNumber.Node, cloud._bottomBlank })
            part.IsSwitchedOn = false;
        return cloud;
    }

    /// <summary>The first number falls into its two parts.</summary>
    public async Task Show()
    {
        await _line.Draw();
        SoundLoader.PlayFromKey(TrovikMathOperationCommonSound.mn618_poing_2);
        _cloud.ExFadeActive(true, FadeSeconds);
        await TrovikTaskUtility.Delay(FadeSeconds, Node);
        await Node.FindAbove<TrovikStageBase>()!.Tell(showNarration, [_whole, Number1.Node, Number2.Node]);
    }

    /// <summary>A copy of the rest goes to the answer: it is still there.</summary>
    public async Task CopyAndMoveSecond()
    {
        Number1.SetPale(true);
        _plus.ExFadeActive(false, FadeSeconds);
        _bottomNumber.Node.Position = Number2.Node.Position;
        _bottomNumber.Show(TileLook.Marked);
        _bottomNumber.Node.IsSwitchedOn = true;
        Number2.SetPale(true);
        await _bottomNumber.Node.MoveLocalTo(_bottomPlace, MoveSeconds).Ease(Ease.InOutQuad).Finished(Lifetime.Token);
        await _bottomPlus.ExFadeActive(true, FadeSeconds).Finished(Lifetime.Token);
    }

    /// <summary>The rest slides into the answer.</summary>
    public async Task MergeBottomNumber(NumberBox answer)
    {
        _bottomPlus.ExFadeActive(false, MergeSeconds / 2);
        await _bottomNumber.Node.MoveTo(answer.Node.Position, MergeSeconds).Ease(Ease.InQuad).Finished(Lifetime.Token);
        _bottomNumber.Node.IsSwitchedOn = false;
    }

    /// <summary>The place that was empty is seen twice more: this is what was asked for.</summary>
    public async Task BlinkBlank()
    {
        for (var i = 0; i < 4; i++)
            await _bottomBlank.ExFadeActive(i % 2 == 0, BlinkSeconds).Finished(Lifetime.Token);
    }

    public Task Hide()
    {
        _line.Node.ExFadeActive(false, FadeSeconds);
        return _cloud.ExFadeActive(false, FadeSeconds).Finished(Lifetime.Token);
    }
}
