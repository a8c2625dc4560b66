namespace Tovana.Contents.Coding.C0862;

/// <summary>A dog that walks to its place when its stage begins.</summary>
public sealed class C0862IntroDalmatian : VisualTargetObject
{
    public float moveOffsetX = 300, moveDuration = 1;

    public Task StartIntroAsync(CancellationToken token) => Figure.GoBy(moveOffsetX, Gait.Walk, token, moveDuration, isHeard: false);

    protected override void OnCreate() => Node.LocalPosition -= new Vector3(moveOffsetX, 0, 0);
}
