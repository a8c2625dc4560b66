namespace Tovana.Contents.Math.MO680;

/// <summary>Three short films in which something comes together. Each stops before the answer, so that the child can say it first.</summary>
public sealed class MO680Scene : WatchingScene
{
    protected override IReadOnlyList<Func<Storyboard>> Films => [AddingFilms.Friends, AddingFilms.Fruit, AddingFilms.Ducks];
}
