namespace Tovana.Modules.Common.Guide;

/// <summary>
/// The pointing hand with a watch: <see cref="OnTimeout"/> comes when it is the child's turn and nobody has touched anything for some seconds. What the hand
/// shows then is said in a row: <c>hand.ShowAt(card).PressDown().Move(slot).PressUp().Hide().AddAction(() =&gt; hand.StartTimeout(5))</c>.
/// A touch of the child ends it, and the seconds begin anew.
/// </summary>
public sealed class HandGuide : IDisposable
{
    private const float Pause = 0.5f, MoveSeconds = 0.7f;

    private LectureHandGuide? _hand;
    private CancellationTokenSource? _watch;
    private float _timeoutSec;

    public event Action? OnTimeout;

    /// <summary>The child has touched something while the hand showed what nobody had waited for.</summary>
    public event Action? OnInterrupted;

    private LectureHandGuide Hand => _hand ?? throw new InvalidOperationException("The hand has no place yet: begin with InitForWorld or InitForCanvas.");

    /// <summary>Puts the hand on a canvas.</summary>
    public HandGuide InitForCanvas(Node parent) => InitForWorld(parent);

    public HandGuide InitForWorld(Node? parent)
    {
        _hand = LectureHandGuide.Create(parent);
        _hand.MayAct = IsChildsTurn;
        _hand.Interrupted += () =>
        {
            if (_timeoutSec > 0)
                StartTimeout(_timeoutSec);
            else
                OnInterrupted?.Invoke();
        };
        return this;
    }

    public HandGuide SetSortingLayer(int order) => With(Hand.SetSortingOrder(order));

    public HandGuide SetSortingLayerName(string layerName) => With(Hand.SetSortingLayerName(layerName));

    public HandGuide Show() => With(Hand.Show().Delay(Pause));

    public HandGuide ShowAt(Vector3 pos) => With(Hand.ShowAt(pos).Delay(Pause));

    public HandGuide ShowAtLocal(Vector3 pos) => With(Hand.ShowAtLocal(pos).Delay(Pause));

    public HandGuide Move(Vector3 pos, float duration = MoveSeconds, Ease ease = Ease.Default) => With(Hand.Move(pos, duration, ease));

    public HandGuide Move(Node go, float duration = MoveSeconds, Ease ease = Ease.Default) => With(Hand.Move(go, duration, ease));

    public HandGuide MoveLocal(Vector3 pos, float duration = MoveSeconds, Ease ease = Ease.Default) => With(Hand.MoveLocal(pos, duration, ease));

    public HandGuide Delay(float sec) => With(Hand.Delay(sec));

    public HandGuide PressDown() => With(Hand.PressDown());

    public HandGuide PressUp() => With(Hand.PressUp());

    /// <summary>Taps once.</summary>
    public HandGuide Click1() => With(Hand.Click1());

    /// <summary>Taps twice.</summary>
    public HandGuide Click2() => With(Hand.Click2());

    public HandGuide Hide() => With(Hand.Hide());

    public HandGuide Append(Tween t) => With(Hand.Append(t));

    public HandGuide AddAction(Action cb) => With(Hand.AppendCallback(cb));

    public HandGuide AddCallback(Action cb) => AddAction(cb);

    /// <summary>From here on stays at a moving thing.</summary>
    public HandGuide Follow(Node t) => With(Hand.CreateNewSequenceIfNotExist().Follow(t));

    public HandGuide Follow(Func<Vector3> getter) => With(Hand.CreateNewSequenceIfNotExist().Follow(getter));

    public HandGuide FollowStop() => With(Hand.FollowStop());

    /// <summary>Ends a demonstration, and calls when nobody has touched anything for so many seconds.</summary>
    public void StartTimeout(float timeoutSec)
    {
        Stop();
        _timeoutSec = timeoutSec;
        _watch = CancellationTokenSource.CreateLinkedTokenSource(Hand.Node.Lifetime.Token);
        Watch(timeoutSec, _watch.Token).Forget();
    }

    /// <summary>Ends a demonstration and the waiting for the next one.</summary>
    public void Stop()
    {
        _watch?.Cancel();
        _watch?.Dispose();
        (_watch, _timeoutSec) = (null, 0);
        _hand?.Stop();
    }

    public void Dispose()
    {
        Stop();
        if (_hand.Alive())
            _hand.Node.Destroy();
        _hand = null;
    }

    private async Task Watch(float seconds, CancellationToken token)
    {
        var game = Hand.Game;
        for (var rest = seconds; rest > 0; rest = game.Input.IsDown() || !IsChildsTurn() ? seconds : rest - game.Clock.Step)
            await Wait.NextFrame(token);
        OnTimeout?.Invoke();
    }

    private bool IsChildsTurn() => Interact.Above(Hand.Node) is null or { CanInteract: true };

    private HandGuide With(LectureHandGuide _) => this;
}
