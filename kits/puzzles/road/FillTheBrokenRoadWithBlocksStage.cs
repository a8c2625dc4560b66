namespace Tovana.Modules.Ulvi.Contents;

/// <summary>A gap in the road: the child fills it with blocks, and the walker goes on to what waits behind it.</summary>
public sealed class FillTheBrokenRoadWithBlocksStage : UlviQnAStageBase
{
    private const float StopBefore = 110, BesideReward = 130, PiecesSeconds = 0.5f, RestSeconds = 0.4f;

    public PuzzlePicture road = null!;

    /// <summary>What the walker finds behind the gap.</summary>
    public Node rewardObject = null!;

    /// <summary>How wide the gap is.</summary>
    public float gapWidth;

    private UlviShapeFillToRoadCanvasBase Canvas => (UlviShapeFillToRoadCanvasBase)shareData!;

    // The walker goes past it to the next one.
    public override void DeactivateStage() => Canvas.Keep(Node);

    protected override async Task Begin()
    {
        road.ShowGaps(0);
        await (IsFirstStage ? Canvas.CharacterMoveToBegin() : Canvas.StageScroll(Node));
        await Canvas.CharacterMoveTo(Node.Position.X - (gapWidth / 2) - StopBefore);
        await Canvas.ArrivedBrokenRoad();
        road.ShowPieces();
        await Pause(PiecesSeconds);
        Canvas.OnQnA();
        road.CallForNext();
    }

    protected override void OnComplete(Node answerObject, Node questionObject, bool all) => Canvas.OnSelectedComplete(all);

    protected override void OnCompleteMoveEnded(Node answerObject, Node questionObject, bool all)
    {
        road.Close(answerObject, questionObject);
        Canvas.OnCompleteMoveEnded();
        if (!all)
            road.CallForNext();
    }

    protected override void OnWrong(Node go) => Canvas.OnSelectedWrong();

    protected override async Task Result()
    {
        road.tray.ExFadeActive(false, RestSeconds);
        await Pause(RestSeconds);
        await Canvas.CharacterMoveTo(rewardObject.Position.X - BesideReward);
        await (IsLastStage ? Canvas.ArrivedStageEndPos() : Canvas.ArrivedReward(rewardObject));
    }
}
