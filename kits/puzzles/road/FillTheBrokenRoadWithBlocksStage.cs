namespace Tovana.Modules.Ulvi.Contents;

/// <summary>A gap in the road: the child fills it with blocks, and the traveller goes on to what waits behind it.</summary>
public sealed class FillTheBrokenRoadWithBlocksStage : UlviQnAStageBase
{
    private const float PiecesSeconds = 0.5f, RewardSwells = 1.2f, PiecesFrom = 100;

    /// <summary>In so many stages a hole that blinks does so at once.</summary>
    private const int EasyStages = 2;

    public PuzzlePicture road = null!;

    /// <summary>Which block each piece is.</summary>
    public IReadOnlyList<int> loose = [];

    /// <summary>What the traveller finds behind the gap.</summary>
    public Node rewardObject = null!;

    /// <summary>How wide the gap is.</summary>
    public float gapWidth;

    /// <summary>Later the child has so many seconds to see by itself where a block fits.</summary>
    public float highlightWatingTime = 12;

    private double _helpsFrom, _easyUntil;

    /// <summary>The hole of the block that the child has in its hand.</summary>
    private Ulvi_SSM_Highlight? _called;

    private UlviShapeFillToRoadCanvasBase Canvas => (UlviShapeFillToRoadCanvasBase)shareData!;

    // The traveller goes past it to the next one.
    public override void DeactivateStage() => Canvas.Keep(Node);

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var gap in road.gaps)
            gap.Turning += () => Canvas.OnBlockTurning();
    }

    protected override async Task Begin()
    {
        road.ShowGaps(0);
        // Many would rather carry the traveller across.
        StaysHere(Canvas.mainCharacter.Node);
        await (IsFirstStage ? Canvas.CharacterMoveToBegin() : Canvas.StageScroll(Node));
        // The child sees what there is to collect.
        if (Canvas.CallsReward(IsLastStage))
            rewardObject.Pulse(RewardSwells, times: 5);
        await Canvas.CharacterMoveTo(Node.Position.X - (gapWidth / 2));
        await Canvas.ArrivedBrokenRoad();
        road.RaisePieces(PiecesFrom, PiecesSeconds);
        await Pause(PiecesSeconds);
    }

    /// <summary>The child needn't wait until the traveller has told what is missing.</summary>
    protected override Task Tell()
    {
        var seen = Canvas.OnBlocksReady();
        TellAndAsk(
            async () =>
            {
                await seen;
                // Not where the child was faster.
                await Pause(0);
                Canvas.OnQnA();
            },
            taskKey);
        return Task.CompletedTask;
    }

    protected override Task Play()
    {
        _easyUntil = Game.Clock.Time + highlightWatingTime;
        _helpsFrom = Index < EasyStages ? 0 : _easyUntil;
        return base.Play();
    }

    protected override void OnInteractionBegin(Node answerObject, Node? questionObject)
    {
        Canvas.OnInteractionObjectTouchBegin();
        if (Canvas.CallsHoles && Game.Clock.Time >= _helpsFrom)
        {
            _called = questionObject?.Get<Ulvi_SSM_Highlight>();
            _called?.SetState(E_SS_Highlight.PlayLoop);
        }
    }

    /// <summary>At first the hole goes on calling, also when its block has gone home.</summary>
    protected override void OnInteractionEnded(Node answerObject)
    {
        if (Game.Clock.Time >= _easyUntil)
            _called?.SetState(E_SS_Highlight.Default);
        _called = null;
    }

    protected override void OnComplete(Node answerObject, Node questionObject, bool all)
    {
        questionObject.Get<Ulvi_SSM_Highlight>()!.SetState(E_SS_Highlight.Default);
        Canvas.OnSelectedComplete(all);
    }

    protected override void OnCompleteMoveEnded(Node answerObject, Node questionObject, bool all)
    {
        road.Close(answerObject, questionObject);
        questionObject.Pulse();
        Canvas.OnCompleteMoveEnded(all);
    }

    protected override void OnWrong(Node go) =>
        Canvas.OnSelectedWrong(loose[NumberOf(go)], GapAt(go) is { IsFree: true } hole ? Array.IndexOf(road.gaps, hole) : null);

    protected override async Task Result()
    {
        road.tray.ExFadeActive(false, PiecesSeconds);
        await Pause(Canvas.Rests);
        await Canvas.CharacterMoveTo(rewardObject.ExGetSeenArea()?.Left ?? rewardObject.Position.X);
        await Canvas.ArrivedReward(rewardObject);
        if (IsLastStage)
            await Canvas.ArrivedStageEndPos();
    }
}
