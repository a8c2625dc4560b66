namespace Tovana.Modules.Ulvi.Contents;

/// <summary>
/// A puzzle: the child sees a picture, pieces vanish from it in a cloud and pop up beside it, and the child brings them back. A lecture says
/// the task, and what is seen and heard at each of these moments.
/// </summary>
public abstract class UlviPuzzleQnAStage : UlviQnAStageBase
{
    private const float Settling = 0.25f, BalloonSeconds = 1, PiecesSeconds = 0.5f, ResultSeconds = 3, LastResultSeconds = 1.5f;

    public PuzzlePicture puzzle = null!;

    /// <summary>What shows the whole picture while it is broken, if anything does.</summary>
    public Node? balloon;

    /// <summary>The key of what somebody says as the picture breaks, before the task.</summary>
    public string brokenKey = "";

    /// <summary>How long the gaps take to appear.</summary>
    public float smokeDelayHandle_ShowBlank = 1;

    /// <summary>Whether each next gap calls for its piece. Otherwise only the first one does, until a piece lies in its place.</summary>
    protected virtual bool CallsOn => true;

    protected override float InHand => 1.2f;

    protected sealed override async Task Begin()
    {
        await PostProcessBegin();
        OnSmokeAnimation();
        var words = Say(brokenKey);
        puzzle.Break(smokeDelayHandle_ShowBlank);
        await Pause(smokeDelayHandle_ShowBlank + Settling);
        if (balloon is not null)
        {
            OnBalloonFadeInStart();
            balloon.ExFadeActive(true, BalloonSeconds);
            await Pause(BalloonSeconds);
        }
        // The pieces come with the task: whoever sees them can take them.
        await words;
        puzzle.ShowPieces();
        OnInteractionObjectVisible();
        puzzle.CallForNext();
    }

    /// <summary>Shows the whole picture, until it breaks.</summary>
    protected abstract Task PostProcessBegin();

    /// <summary>It breaks.</summary>
    protected virtual void OnSmokeAnimation() { }

    protected virtual void OnBalloonFadeInStart() { }

    /// <summary>The pieces pop up.</summary>
    protected virtual void OnInteractionObjectVisible() { }

    /// <summary>A piece lies in its gap, and others are missing.</summary>
    protected virtual void OnCompleteBlockMoved() { }

    /// <summary>The picture is whole again. The stage ends after this.</summary>
    protected abstract Task OnCompleteAllBlockMoved();

    /// <summary>Why a piece of a <see cref="Jigsaw"/> doesn't fit where it was brought: the key of a line that tells where it belongs, seen from there.</summary>
    protected string WayHome(Node piece)
    {
        if (GapAt(piece) is not { } gap)
            return Jigsaw_SoundKey.no_gap;
        var way = piece.Get<UlviObject>()!.dropCouple!.Node.Position - gap.Node.Position;
        return MathF.Abs(way.X) > MathF.Abs(way.Y)
            ? way.X < 0 ? Jigsaw_SoundKey.left : Jigsaw_SoundKey.right
            : way.Y > 0 ? Jigsaw_SoundKey.higher : Jigsaw_SoundKey.lower;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        balloon?.IsSwitchedOn = false;
    }

    protected sealed override void OnCompleteMoveEnded(Node answerObject, Node questionObject, bool all)
    {
        puzzle.Close(answerObject, questionObject);
        if (all)
            return;
        if (CallsOn)
            puzzle.CallForNext();
        else
            puzzle.Call(null);
        OnCompleteBlockMoved();
    }

    protected sealed override async Task Result()
    {
        balloon?.ExFadeActive(false, PiecesSeconds);
        await Task.WhenAll(OnCompleteAllBlockMoved(), Pause(IsLastStage ? LastResultSeconds : ResultSeconds));
    }
}
