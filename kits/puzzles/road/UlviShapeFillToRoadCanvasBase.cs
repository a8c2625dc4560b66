namespace Tovana.Modules.Ulvi.Contents;

/// <summary>
/// Somebody on a long way that is broken in every stage. The child mends it, and the traveller goes on, past what it finds there. A lecture says
/// what is seen and heard at each of these moments, and how it travels.
/// </summary>
public abstract class UlviShapeFillToRoadCanvasBase : ShareData
{
    /// <summary>From the middle of one stage to the middle of the next.</summary>
    public const float StageWidth = 2400;

    private const float PosStart = -620, Edge = -710, Apart = 12, Near = 40;

    /// <summary>Who travels, or leads those who do.</summary>
    public SkeletonRenderer mainCharacter = null!;

    /// <summary>How fast it goes, and how long the way to the next stage takes.</summary>
    public float moveBasedSpeed = 500, stageChangeDuration = 3;

    /// <summary>The key of what is heard as long as it goes: steps, or an engine.</summary>
    public string stepKey = "";

    private Node? _prevStage;

    /// <summary>Whether a hole blinks when the child takes its block: at once on the first part of the way, later only after a while.</summary>
    protected internal virtual bool CallsHoles => false;

    /// <summary>So long the child sees the whole road, and how glad the traveller is, before that goes on.</summary>
    protected internal virtual float Rests => 1.2f;

    /// <summary>From how far away it comes into sight at first; 0 where it stands there already.</summary>
    protected virtual float Away => 500;

    /// <summary>So many seconds one only hears it, before it comes.</summary>
    protected virtual float Greets => 0;

    /// <summary>What moves along the road.</summary>
    protected virtual Node Traveller => mainCharacter.Node;

    /// <summary>How far those who travel reach to the left and to the right of where the first one stands.</summary>
    protected virtual (float Left, float Right) Reach
    {
        get
        {
            var (area, x) = (mainCharacter.Bounds, Traveller.Position.X);
            return (area.Left - x, area.Right - x);
        }
    }

    /// <summary>Where it begins in each stage: on the narrowest screen nobody is cut off.</summary>
    protected float Start => MathF.Max(PosStart, Edge - Reach.Left);

    /// <summary>Whether the child's eyes are led to what lies behind the hole. Behind the last one mostly somebody waits.</summary>
    protected internal virtual bool CallsReward(bool isLast) => !isLast;

    /// <summary>It is about to come into sight, for the first time.</summary>
    protected virtual void OnSetOut() { }

    /// <summary>It has come into sight, for the first time.</summary>
    public abstract Task ArrivedStageStart();

    /// <summary>It has come to the next part of the way.</summary>
    public virtual void ArrivedNextStage() { }

    /// <summary>It stands before the gap, and sees what is missing, until the blocks come.</summary>
    public abstract Task ArrivedBrokenRoad();

    /// <summary>The blocks lie there, and can be taken. Ends when it has told what it sees, before the child is asked.</summary>
    public virtual Task OnBlocksReady() => Task.CompletedTask;

    /// <summary>It stands beside what it finds on its way.</summary>
    public abstract Task ArrivedReward(Node reward);

    /// <summary>That was the last thing on its way.</summary>
    public virtual Task ArrivedStageEndPos() => Task.CompletedTask;

    /// <summary>The child has taken a piece.</summary>
    public virtual void OnInteractionObjectTouchBegin() { }

    /// <summary>A piece fits.</summary>
    public abstract void OnSelectedComplete(bool all);

    /// <summary>A piece that lay turned turns above its place.</summary>
    public virtual void OnBlockTurning() { }

    /// <summary>A piece lies in its place.</summary>
    public virtual void OnCompleteMoveEnded(bool all) { }

    /// <summary>A block doesn't fit into the hole to which the child brought it, or there is none. Both are counted as the road was laid, strays last.</summary>
    public abstract void OnSelectedWrong(int block, int? hole);

    /// <summary>It waits while the child looks for the pieces.</summary>
    public virtual void OnQnA() => mainCharacter.State.Set(0, "smile", loop: true);

    /// <summary>Comes into sight, at the first stage.</summary>
    internal async Task CharacterMoveToBegin()
    {
        var start = Start;
        Traveller.Position = Traveller.Position with { X = start - Away };
        OnSetOut();
        await Wait.Seconds(Greets, Lifetime.Token);
        await Go(start, Away / moveBasedSpeed);
        await ArrivedStageStart();
    }

    /// <summary>Goes on, as fast as it always does, until it stands before something whose left edge is here.</summary>
    internal Task CharacterMoveTo(float edge)
    {
        var x = edge - Apart - Reach.Right;
        return Go(x, MathF.Abs(x - Traveller.Position.X) / moveBasedSpeed);
    }

    /// <summary>Goes on to the next stage. What lies behind it then is gone.</summary>
    internal async Task StageScroll(Node stage)
    {
        Game.Screen.MainCamera!.Node.MoveXTo(stage.Position.X, stageChangeDuration).Ease(Ease.Linear);
        await Task.WhenAll(Go(stage.Position.X + Start, stageChangeDuration), Wait.Seconds(stageChangeDuration, Lifetime.Token));
        _prevStage?.Destroy();
        ArrivedNextStage();
    }

    /// <summary>A stage that is over stays in sight until the next one is reached.</summary>
    internal void Keep(Node stage)
    {
        stage.IsSwitchedOn = true;
        _prevStage = stage;
    }

    /// <summary>Takes it there, and all who belong to it, and lets them rest.</summary>
    protected virtual Task Travel(float x, float seconds) =>
        mainCharacter.Go(mainCharacter.Node.Position with { X = x }, Gait.Walk, Lifetime.Token, seconds, isHeard: stepKey.Length == 0);

    private async Task Go(float x, float seconds)
    {
        // Whoever stands there already isn't heard to set off.
        if (MathF.Abs(x - Traveller.Position.X) < Near)
            return;
        var steps = stepKey.Length > 0 ? SoundLoader.PlaySfxLoopFromKey(stepKey) : null;
        try
        {
            await Travel(x, seconds);
        }
        finally
        {
            steps?.Destroy();
        }
    }
}
