namespace Tovana.Contents.Math.MM616.Scripts;

/// <summary>Runs to and fro for as long as one looks.</summary>
public sealed class MM616_Runner : Component
{
    public SkeletonRenderer animal = null!;
    public float way, seconds;

    protected override void OnStart() => Run().Forget();

    private async Task Run()
    {
        var (from, scale) = (Node.LocalPosition, Node.LocalScale);
        animal.State.Set(0, "walk", loop: true);
        for (var there = true; ; there = !there)
        {
            Node.LocalScale = there ? scale : scale with { X = -scale.X };
            await Node.MoveLocalTo(from + new Vector3(there ? way : 0, 0, 0), seconds).Finished(Lifetime.Token);
        }
    }
}
