namespace Tovana.Modules.Ulvi.Contents;

/// <summary>
/// A friend on a long way that is broken in every stage. The child mends it, and the friend walks on, past what it finds there. A lecture says
/// what is seen and heard at each of these moments.
/// </summary>
public abstract class UlviShapeFillToRoadCanvasBase : ShareData
{
    /// <summary>From the middle of one stage to the middle of the next.</summary>
    public const float StageWidth = 2400;

    private const float PosStart = -620, Away = 500;

    public SkeletonRenderer mainCharacter = null!;

    /// <summary>How fast it walks, and how long the way to the next stage takes.</summary>
    public float moveBasedSpeed = 500, stageChangeDuration = 3;

    private Node? _prevStage;

    /// <summary>It has come into sight, for the first time.</summary>
    public abstract Task ArrivedStageStart();

    /// <summary>It stands before the gap, and sees what is missing.</summary>
    public abstract Task ArrivedBrokenRoad();

    /// <summary>It stands beside what it finds on its way.</summary>
    public abstract Task ArrivedReward(Node reward);

    /// <summary>The last gap lies behind it.</summary>
    public abstract Task ArrivedStageEndPos();

    /// <summary>A piece fits.</summary>
    public abstract void OnSelectedComplete(bool all);

    /// <summary>A piece lies in its place.</summary>
    public virtual void OnCompleteMoveEnded() { }

    public abstract void OnSelectedWrong();

    /// <summary>It waits while the child looks for the pieces.</summary>
    public virtual void OnQnA() => mainCharacter.State.Set(0, "smile", loop: true);

    /// <summary>Comes into sight, at the first stage.</summary>
    public async Task CharacterMoveToBegin()
    {
        mainCharacter.Node.Position = mainCharacter.Node.Position with { X = PosStart - Away };
        await CharacterMoveTo(PosStart);
        await ArrivedStageStart();
    }

    /// <summary>Walks to a place, as fast as it always does.</summary>
    public Task CharacterMoveTo(float x) => Walk(x, MathF.Abs(x - mainCharacter.Node.Position.X) / moveBasedSpeed);

    /// <summary>Goes on to the next stage. What lies behind it then is gone.</summary>
    public async Task StageScroll(Node stage)
    {
        Game.Screen.MainCamera!.Node.MoveXTo(stage.Position.X, stageChangeDuration).Ease(Ease.InOutQuad);
        await Walk(stage.Position.X + PosStart, stageChangeDuration);
        _prevStage?.Destroy();
    }

    /// <summary>A stage that is over stays in sight until the next one is reached.</summary>
    internal void Keep(Node stage)
    {
        stage.IsSwitchedOn = true;
        _prevStage = stage;
    }

    private Task Walk(float x, float seconds) => mainCharacter.WalkTo(mainCharacter.Node.Position with { X = x }, seconds, Lifetime.Token);
}
