namespace Tovana.Contents.Math.MM480;

/// <summary>A film about Rudov and his park, from one spring to the next.</summary>
public sealed class MM480Scene : WatchingScene
{
    protected override IReadOnlyList<Func<Storyboard>> Films => [RudovsYear.Tell];
}
