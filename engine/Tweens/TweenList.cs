namespace Tovana.Engine;

/// <summary>All running tweens, in the order of their creation; what belongs to one target can be steered together.</summary>
public sealed class TweenList
{
    private readonly Game _game;
    private readonly List<Tween> _tweens = [];

    internal TweenList(Game game) => _game = game;

    /// <summary>Ends all tweens of a target; says how many there were.</summary>
    public int Kill(object target, bool complete = false) => ForEach(target, tween =>
    {
        if (complete)
            tween.Complete();
        tween.Kill();
    });

    public int Complete(object target) => ForEach(target, static tween => tween.Complete());
    public int Pause(object target) => ForEach(target, static tween => tween.IsPaused = true);
    public int Resume(object target) => ForEach(target, static tween => tween.IsPaused = false);
    public int Rewind(object target) => ForEach(target, static tween => tween.Rewind());

    /// <summary>Whether any tween of the target runs.</summary>
    public bool IsAnyPlaying(object target) => _tweens.Exists(tween => tween.IsActive && !tween.IsPaused && tween.Target == target);

    internal void Add(Tween tween) => _tweens.Add(tween);

    internal void Run()
    {
        var (step, realStep) = (_game.Clock.Step, _game.Clock.RealStep);
        var count = _tweens.Count;
        for (var i = 0; i < count; i++)
        {
            // Time counts from the frame of creation.
            var tween = _tweens[i];
            if (!tween.IsPaused)
                Move(tween, tween.MadeIn == _game.Clock.Frame ? 0 : tween.IsUnscaled ? realStep : step);
        }
        _tweens.RemoveAll(static tween => !tween.IsActive || tween.Owner is not null);
    }

    /// <summary>Lands zero-length tweens that were made since.</summary>
    internal void Arrange()
    {
        for (var i = 0; i < _tweens.Count; i++)
            if (_tweens[i] is { FullLength: 0, Delay: 0, IsPaused: false } tween && tween.MadeIn == _game.Clock.Frame)
                Move(tween, 0);
    }

    private void Move(Tween tween, float step)
    {
        if (!tween.IsActive || tween.Owner is not null)
            return;
        if (tween.Target is not null && !tween.Target.Alive())
        {
            tween.Kill();
            return;
        }
        try
        {
            tween.Advance(step);
        }
        catch (Exception error)
        {
            tween.Kill();
            _game.Log.Exception(error, "Tween");
        }
    }

    private int ForEach(object target, Action<Tween> action)
    {
        var count = 0;
        foreach (var tween in _tweens.ToArray())
        {
            if (!tween.IsActive || tween.Target != target)
                continue;
            count++;
            action(tween);
        }
        return count;
    }
}
