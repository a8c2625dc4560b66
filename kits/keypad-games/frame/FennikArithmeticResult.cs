namespace Tovana.Modules.Common.Fennik.Arithmetic;

/// <summary>What came of a game: a star for each right answer, and a scene for the winner. Whoever has lost may try again or stop.</summary>
public class FennikArithmeticResult : Component, IKnowsNextMoves
{
    private const float BeforeScene = 1, StarsApart = 120, StarSize = 110, PopSeconds = 0.5f, PressedSize = 1.2f, AfterTune = 0.7f;
    private const int Order = 200, MostInARow = 10;

    private KeypadGame _game = null!;
    private Node? _stars;
    private bool _isClear, _isAsking;
    private bool? _isRetry;
    private int _clearCount;

    /// <summary>The scenes for a winner, and for anybody else.</summary>
    public Node clearRoot = null!, failRoot = null!;

    /// <summary>What happens when the game is won, one after the other.</summary>
    public IReadOnlyList<(SkeletonRenderer Figure, string Animation)> clearAnim = [];

    /// <summary>Seen with the last of that, or after it in a quiz.</summary>
    public ParticleSystem? openBoxEffect;

    /// <summary>Tries again; stops.</summary>
    public ClickableObject retryButton = null!, endButton = null!;

    /// <summary>Where the stars stand, or their upper row.</summary>
    public Vector2 resultPlace = new(0, 330);

    /// <summary>Said for so many right answers.</summary>
    public Func<int, string> clearNarration = static _ => "", failNarration = static _ => "";

    /// <summary>Said at last to the winner; asks all others what to do next.</summary>
    public string farewell = "", question = KeypadGameSound.kr_mo662_na7_14;

    /// <summary>Said to whoever tries again, and to whoever stops.</summary>
    public string again = KeypadGameSound.kr_good_01_2, goodbye = KeypadGameSound.kr_mo662_na7_24;

    /// <summary>Heard when one of the buttons is touched.</summary>
    public string touched = KeypadGameSound.d0262_04_smalldown;

    /// <summary>How long the scene is only looked at.</summary>
    protected virtual float SecondsToScene => BeforeScene;

    /// <summary>Sets the scene, still without the stars.</summary>
    public void SetResult(bool isClear, IReadOnlyList<bool> results)
    {
        (_isClear, _clearCount) = (isClear, results.Count(static isRight => isRight));
        Node.IsSwitchedOn = true;
        (clearRoot.IsSwitchedOn, failRoot.IsSwitchedOn) = (isClear, !isClear);
        retryButton.Node.IsSwitchedOn = endButton.Node.IsSwitchedOn = false;
        var rows = (results.Count + MostInARow - 1) / MostInARow;
        _stars = new Node("stars", Node) { LocalPosition = new(resultPlace.X, resultPlace.Y - ((rows - 1) * StarsApart / 2), 0), IsSwitchedOn = false };
        foreach (var (isRight, place) in results.Zip(Arrange.Rows(results.Count, rows, new(StarsApart))))
            FennikMathTopUIProgressMark.Add(_stars, place, StarSize, Order).SetState(isRight ? EState.Success : EState.Fail);
        SetScene(isClear);
    }

    public void ResetGame()
    {
        Node.IsSwitchedOn = false;
        _stars?.Destroy();
        _stars = null;
    }

    /// <summary>Tells the result; true when the child wants to try again.</summary>
    public async Task<bool> ShowResult()
    {
        await Pause(SecondsToScene);
        await (_isClear ? PlayClear() : Lose());
        _stars!.IsSwitchedOn = true;
        Staticfunction_Fennik.ShowZeroToOne(_stars, PopSeconds);
        await Pause(SoundLoader.PlayFromKey((_isClear ? clearNarration : failNarration)(_clearCount)) + PopSeconds);
        if (!_isClear)
        {
            await PlayFail();
            return !_game.IsQuiz && await AskToRetry();
        }
        SayFarewell();
        await Pause(SoundLoader.PlayFromKey(farewell));
        return false;
    }

    /// <summary>Asks a child who hesitates once more.</summary>
    public async Task Hint(CancellationToken token)
    {
        foreach (var button in new[] { retryButton, endButton })
            Staticfunction_Fennik.GuideScaleYoYo(button.Node, PressedSize);
        await SoundLoader.Say(question, token);
    }

    // Neither is a mistake.
    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _isAsking && _game.IsOpen ? [new Move.Tap(endButton.Node), new Move.Tap(retryButton.Node)] : [];

    protected override void OnCreate()
    {
        _game = Node.FindAbove<KeypadGame>()!;
        Bind(retryButton, true);
        Bind(endButton, false);
        Node.IsSwitchedOn = false;
    }

    /// <summary>Prepares what is seen when the cover goes.</summary>
    protected virtual void SetScene(bool isClear) { }

    /// <summary>What happens before the winner sees the stars.</summary>
    protected virtual async Task PlayClear()
    {
        foreach (var (i, (figure, animation)) in clearAnim.Index())
        {
            if (!_game.IsQuiz && i == clearAnim.Count - 1)
                Ring(KeypadGameSound.c0562_go_2_2);
            figure.State.Set(0, animation, loop: false);
            await Pause(BeforeScene);
        }
        if (!_game.IsQuiz)
            return;
        Ring(KeypadGameSound.mn509_01_clear_repair);
        await Pause(AfterTune);

        void Ring(string tune)
        {
            openBoxEffect?.PlayOnce();
            SoundLoader.PlayFromKey(tune);
        }
    }

    /// <summary>What happens before anybody else sees the stars. In all but a quiz each wrong answer has been heard already.</summary>
    protected virtual Task Lose() => _game.IsQuiz ? Trumpet() : Task.CompletedTask;

    protected Task Trumpet() => Pause(SoundLoader.PlaySfxFromKey(KeypadGameSound.t0003_12_trumpetfail01) / 2);

    /// <summary>What happens while the last words are said to the winner.</summary>
    protected virtual void SayFarewell() { }

    /// <summary>What happens before anybody else is asked what to do next.</summary>
    protected virtual Task PlayFail() => Task.CompletedTask;

    protected Task Pause(float seconds) => Wait.Seconds(seconds, Lifetime.Token);

    private void Bind(ClickableObject button, bool isRetry)
    {
        button.ClickPredicate += (_, _) => _isAsking && _game.IsOpen;
        button.OnClick += (_, _) =>
        {
            _isRetry = isRetry;
            Staticfunction_Fennik.TweenZeroDavi(button.Node, PressedSize, 0.7f);
            SoundLoader.PlayFromKey(touched);
        };
    }

    private async Task<bool> AskToRetry()
    {
        (_isAsking, _isRetry) = (true, null);
        foreach (var button in new[] { retryButton, endButton })
        {
            button.Node.IsSwitchedOn = true;
            Staticfunction_Fennik.ShowTweenChopChop(button.Node, 0.9f, 0.95f);
        }
        SoundLoader.PlayFromKey(question);
        _game.IsOpen = true;
        await Wait.Until(() => _isRetry is not null, Lifetime.Token);
        _isAsking = _game.IsOpen = false;
        await Pause(SoundLoader.PlayFromKey(_isRetry == true ? again : goodbye));
        return _isRetry == true;
    }
}
