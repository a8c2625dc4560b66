namespace Tovana.Contents.Logic.Looking;

/// <summary>
/// Somebody who comes out of hiding, looks about for a while and ducks again, over and over. Only who is up can be touched, and whom the hand
/// points at stays.
/// </summary>
public sealed class PopUp : Component
{
    private const float ShortStay = 2.5f, LongStay = 4.5f, Glance = 0.2f;

    private SkeletonRenderer _figure = null!;
    private Vector3 _up, _down;
    private Tween? _way;
    private bool _isOut, _isUp;
    private int _life;

    /// <summary>Whether it is caught also while it comes and goes, and not only when it is up.</summary>
    public bool isCaughtOnTheWay;

    /// <summary>Seconds in which it rises and ducks, and the fewest and the most for which it is away.</summary>
    public (float Rise, float Duck, float ShortPause, float LongPause) pace = (0.6f, 0.4f, 0.5f, 1.5f);

    /// <summary>How long it is startled before it ducks.</summary>
    public float startledSeconds = 0.9f;

    public event Action? Rises, Ducks;

    /// <summary>A figure stands as it will be seen; before it begins it is hidden so far below.</summary>
    public static PopUp Add(SkeletonRenderer figure, float depth) => figure.Node.Add<PopUp>(popUp =>
    {
        popUp._figure = figure;
        popUp._up = figure.Node.LocalPosition;
        popUp._down = figure.Node.LocalPosition = popUp._up - new Vector3(0, depth, 0);
    });

    /// <summary>Begins to come and go.</summary>
    /// <param name="pause">Seconds until it comes for the first time.</param>
    public void Begin(float pause) => Live(pause).Forget();

    /// <summary>Comes at once if it is hidden, and ends when it is up.</summary>
    public async Task Come()
    {
        if (_isUp)
            return;
        Begin(0);
        await Wait.Until(() => _isUp, Lifetime.Token);
    }

    /// <summary>Comes out of hiding for good.</summary>
    public void Stay()
    {
        _life++;
        SetTouchable(false);
        Rise(pace.Rise, Ease.OutBack);
    }

    /// <summary>Ducks for good.</summary>
    public void Hide()
    {
        _life++;
        Duck();
    }

    /// <summary>Fades for good, wherever it is.</summary>
    public void Vanish(float seconds)
    {
        _life++;
        SetTouchable(_isUp = false);
        Node.ExFadeActive(false, seconds);
    }

    /// <summary>Is startled, ducks, and comes again after a while.</summary>
    public async Task Startle()
    {
        var life = ++_life;
        SetTouchable(false);
        // Whoever was on the way is seen, too.
        if (!_isUp)
            Rise(pace.Duck, Ease.OutQuad);
        _figure.State.PlayOnce("wrong");
        if (await IsOver(startledSeconds, life))
            return;
        Duck();
        Begin(pace.Duck + Pause());
    }

    private async Task Live(float pause)
    {
        var life = ++_life;
        SetTouchable(false);
        while (!await IsOver(pause, life))
        {
            Rise(pace.Rise, Ease.OutBack);
            SetTouchable(isCaughtOnTheWay);
            if (await IsOver(pace.Rise, life))
                return;
            SetTouchable(_isUp = true);
            var stay = Game.Random.Range(ShortStay, LongStay);
            do
            {
                if (await IsOver(stay, life))
                    return;
                stay = Glance;
            }
            while (Node.FindAbove<ShareData>()?.HandGuide is { Sequence.IsActive: true });
            Duck();
            SetTouchable(isCaughtOnTheWay);
            if (await IsOver(pace.Duck, life))
                return;
            SetTouchable(false);
            pause = Pause();
        }
    }

    private float Pause() => Game.Random.Range(pace.ShortPause, pace.LongPause);

    /// <summary>Whoever ducks just now comes back as one who has hidden.</summary>
    private void Rise(float seconds, Ease ease)
    {
        if (!_isOut)
            Rises?.Invoke();
        _isOut = true;
        Go(_up, seconds, ease);
    }

    /// <summary>Whoever hides already isn't heard again.</summary>
    private void Duck()
    {
        SetTouchable(_isUp = false);
        if (!_isOut)
            return;
        _isOut = false;
        Ducks?.Invoke();
        Go(_down, pace.Duck, Ease.InQuad);
    }

    /// <summary>Whoever was still on the way elsewhere turns back.</summary>
    private void Go(Vector3 to, float seconds, Ease ease)
    {
        _way?.Kill();
        _way = Node.MoveLocalTo(to, seconds).Ease(ease);
    }

    /// <summary>Waits; true when it does something else since.</summary>
    private async Task<bool> IsOver(float seconds, int life)
    {
        await Wait.Seconds(seconds, Lifetime.Token);
        return life != _life;
    }

    private void SetTouchable(bool isTouchable)
    {
        if (Node.Get<ClickableObject>() is { } touch)
            touch.Enabled = isTouchable;
    }
}
