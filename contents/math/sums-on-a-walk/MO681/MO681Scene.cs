namespace Tovana.Contents.Math.MO681;

/// <summary>Two short films in which something goes away. Each stops before the answer, so that the child can say it first.</summary>
public sealed class MO681Scene : WatchingScene
{
    protected override IReadOnlyList<Func<Storyboard>> Films => [TakeAwayFilms.Cupcakes, TakeAwayFilms.Balloons];
}
