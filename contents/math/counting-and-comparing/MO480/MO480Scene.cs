namespace Tovana.Contents.Math.MO480;

/// <summary>A film about five friends on two blankets: however they sit, they are five.</summary>
public sealed class MO480Scene : WatchingScene
{
    protected override IReadOnlyList<Func<Storyboard>> Films => [AlwaysFive.Tell];
}
