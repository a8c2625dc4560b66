namespace Tovana.Contents.Coding.C0962;

/// <summary>The road, on which the painted car drives.</summary>
public sealed class C0962RoadPhase : PlavoCodingPaint_CodingPhase
{
    public C0962CarManager carManager = null!;

    public override void OnEnter()
    {
        base.OnEnter();
        carManager.EnterNormalMode();
    }
}
