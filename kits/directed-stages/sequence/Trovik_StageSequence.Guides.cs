namespace Tovana.Modules.Common.Trovik;

/// <content>Help for a child who hesitates, or is wrong too often.</content>
public partial class Trovik_StageSequence
{
    private const float Swelling = 1.1f, HandSeconds = 0.7f;

    private IReadOnlyList<Node>? _swelling;
    private (Func<Vector3> From, Func<Vector3> To)? _handWay;
    private bool _hasHand, _hasActed;
    private string _handSound = "";
    private int _handSoundsLeft;
    private float _incorrectAllowRadius = -1;
    private Action? _onEndHandGuide;

    private IEnumerable<Move> RightMoves => ((IKnowsNextMoves)this).NextMoves().Concat(Slots.SelectMany(static slot => ((IKnowsNextMoves)slot).NextMoves()));

    /// <summary>
    /// The hand shows the next right answer whenever the child hesitates, until it has tried for the first time. From then on what it can use swells.
    /// </summary>
    public Trovik_StageSequence RegisterHandGuideAuto() => Set(out _hasHand, true);

    /// <summary>The same with a way of its own.</summary>
    public Trovik_StageSequence RegisterHandGuide(Func<Vector3> from, Func<Vector3> to)
    {
        _handWay = (from, to);
        return RegisterHandGuideAuto();
    }

    /// <summary>These swell whenever the child hesitates, those of them that are still of use.</summary>
    public void RegisterScaleGuide(params IReadOnlyList<Node> items) => _swelling = items;

    /// <summary>Heard with the hand.</summary>
    /// <param name="loop">How many times; below 0 each time.</param>
    public Trovik_StageSequence SetHandGuideSound(string key, int loop = -1)
    {
        (_handSound, _handSoundsLeft) = (key, loop);
        return this;
    }

    /// <summary>Called when the child needs the hand no more.</summary>
    public Trovik_StageSequence SetOnEndHandGuide(Action? onEndHandGuide) => Set(out _onEndHandGuide, onEndHandGuide);

    /// <summary>Wrong drops farther from the first slot than this lead to no help: the child only plays. Below 0 all do.</summary>
    public Trovik_StageSequence SetIncorrectAllowRadius(float radius) => Set(out _incorrectAllowRadius, radius);

    /// <summary>Forgets the mistakes that lead to help, for a new question. The child's record keeps them.</summary>
    public Trovik_StageSequence ResetMindset()
    {
        Share?.MindSet?.Reset();
        return this;
    }

    /// <summary>Shows the way at once; ends with the hand.</summary>
    public Task PlayHandGuide(CancellationToken token = default)
    {
        if (_handSoundsLeft != 0)
            PlaySound(_handSound);
        if (_handSoundsLeft > 0)
            _handSoundsLeft--;
        var hand = _handWay is { } way ? HandGuideUtils.Drag(Share?.HandGuide, way.From(), way.To(), HandSeconds) : HandGuideUtils.Show(Share?.HandGuide, RightMoves.FirstOrDefault());
        return hand?.SequenceToUniTask(token) ?? Task.CompletedTask;
    }

    /// <summary>The child knows what to do: the hand comes no more by itself.</summary>
    public Trovik_StageSequence StopHandGuide()
    {
        if (_hasActed)
            return this;
        _hasActed = true;
        Share?.HandGuide?.Stop();
        if (_hasHand)
            _onEndHandGuide?.Invoke();
        return this;
    }

    /// <summary>What a hesitating child is shown; null when the script has no wish.</summary>
    internal Task? Help(CancellationToken token)
    {
        if (_hasHand && !_hasActed)
            return PlayHandGuide(token);
        var things = (_swelling ?? (_hasHand ? [.. Items.Select(static item => item.Node)] : [])).Where(static thing => thing.IsActive && thing.Get<Trovik_Item>() is not { Useable: false }).ToArray();
        return things.Length > 0 ? new ScaleGuide(things, Swelling).Start(token) : null;
    }

    private bool IsOnlyPlaying(Trovik_Item item)
    {
        if (_incorrectAllowRadius <= 0)
            return false;
        var way = Slots.FirstOrDefault()?.Node.Position - item.Node.Position;
        return way is not { } far || new Vector2(far.X, far.Y).Length() > _incorrectAllowRadius;
    }

    private void CountMistake(bool needsHelp)
    {
        if (!needsHelp)
        {
            Stage.StageResult?.AddWrongCount();
            return;
        }
        if (Stage.Miss())
            ShowFromHome().Forget();
    }

    /// <summary>What was dropped in a wrong place flies home first: the way begins there.</summary>
    private async Task ShowFromHome()
    {
        await Wait.NextFrame(Lifetime.Token);
        await Wait.While(() => Items.Any(static item => item.IsGoingHome || item.StaysWhenWrong), Lifetime.Token);
        // Whoever has taken something meanwhile needs no hand.
        if (Stage.Interact is not { IsInteracting: true })
            await PlayHandGuide();
    }
}
