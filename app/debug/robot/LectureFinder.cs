namespace Tovana.SchoolDebug.Robot;

/// <summary>
/// Finds the lecture that is played. The robot and all who look on ask in every frame, so it remembers where it was, without keeping it in memory.
/// </summary>
internal sealed class LectureFinder
{
    private readonly WeakReference<Component?> _last = new(null);

    public static IShowsStage? Find(Game game) => game.Services.Get<LectureFinder>().FindIn(game);

    private IShowsStage? FindIn(Game game)
    {
        if (_last.TryGetTarget(out var last) && last is IShowsStage lecture && last is { IsAlive: true, Node.IsActive: true })
            return lecture;
        var found = game.Scenes.Find<IShowsStage>();
        _last.SetTarget(found as Component);
        return found;
    }
}
