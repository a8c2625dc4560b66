namespace Tovana.Engine;

/// <summary>All running tweens, in the order of their creation; what belongs to one target can be steered together.</summary>
public sealed class TweenList
{
    /// <summary>How many tweens may follow each other in one frame; an endless chain of zero-length ones must not hang the game.</summary>
    private const int MostChained = 1000;

    /// <summary>What takes longer to get somewhere, and comes back, only sways: how far it moves says how many frames a second it needs.</summary>
    private const float LongestNod = 1;

    private readonly Game _game;
    private readonly List<Tween> _tweens = [];

    internal TweenList(Game game) => _game = game;

    /// <summary>Ends all tweens of a target, also those within sequences; says how many there were.</summary>
    public int Kill(object target, bool complete = false) => ForEach(OfWithSteps(target), tween =>
    {
        if (complete)
            tween.Complete();
        tween.Kill();
    });

    /// <summary>Jumps to the end of all tweens of a target, also of those within sequences.</summary>
    public int Complete(object target) => ForEach(OfWithSteps(target), static tween => tween.Complete());

    public int Pause(object target) => ForEach(Of(target), static tween => tween.IsPaused = true);
    public int Resume(object target) => ForEach(Of(target), static tween => tween.IsPaused = false);

    /// <summary>Takes all tweens of a target back to before their delay, where they wait until they are resumed.</summary>
    public int Rewind(object target) => ForEach(Of(target), static tween => tween.Rewind());

    /// <summary>Whether any tween of the target runs.</summary>
    public bool IsAnyPlaying(object target)
    {
        foreach (var tween in _tweens)
            if (IsPlain(tween) && !tween.IsPaused && (tween.Target == target || (tween as Sequence)?.StepsOf(target).Any() == true))
                return true;
        return false;
    }

    /// <summary>Whether anything is on its way to a goal: not what sways, nor what only waits for its time.</summary>
    internal bool IsAnyOnItsWay => _tweens.Exists(static tween => IsPlain(tween) && !tween.IsPaused && float.IsFinite(tween.FullLength) && tween.IsDue && !(tween.GoesBack && tween.Length > LongestNod));

    /// <summary>Ends a swing before another of its kind reads where the node stands.</summary>
    internal void EndOtherSwings(Tween swing) => _tweens
        .Find(other => other != swing && other.IsActive && other.Swing == swing.Swing && other.Target == swing.Target && other.HasBegun)?.Complete();

    internal void Add(Tween tween)
    {
        if (!tween.IsListed)
            _tweens.Add(tween);
        tween.IsListed = true;
    }

    /// <summary>Moves all on by this frame's time. What was made in this frame begins in <see cref="Arrange"/>.</summary>
    internal void Run()
    {
        var clock = _game.Clock;
        var count = _tweens.Count;
        for (var i = 0; i < count; i++)
        {
            var tween = _tweens[i];
            var step = tween.IsUnscaled ? clock.RealStep : clock.Step;
            if (tween.StartFrame < clock.Frame && (step > 0 || tween.IsNew))
                Move(tween, step);
        }
        _tweens.RemoveAll(static tween =>
        {
            tween.IsListed = IsPlain(tween);
            return !tween.IsListed;
        });
    }

    /// <summary>Begins what was made since, so that zero-length tweens land before the picture, and ends what lost its target.</summary>
    internal void Arrange()
    {
        var most = _tweens.Count + MostChained;
        for (var i = 0; i < _tweens.Count && i < most; i++)
        {
            var tween = _tweens[i];
            if (tween.IsNew || tween.IsOrphan)
                Move(tween, 0);
        }
    }

    private static void Move(Tween tween, float step)
    {
        if (!IsPlain(tween))
            return;
        if (tween.IsOrphan)
            tween.Kill();
        else if (!tween.IsPaused)
            tween.Advance(step);
    }

    /// <summary>Whether it runs by itself, not as a step of a sequence.</summary>
    private static bool IsPlain(Tween tween) => tween is { IsActive: true, Sequence: null };

    private IEnumerable<Tween> Of(object target) => _tweens.Where(tween => IsPlain(tween) && tween.Target == target);

    private IEnumerable<Tween> OfWithSteps(object target) =>
        Of(target).Concat(_tweens.OfType<Sequence>().Where(IsPlain).SelectMany(sequence => sequence.StepsOf(target)));

    private static int ForEach(IEnumerable<Tween> tweens, Action<Tween> action)
    {
        // They may call for new ones.
        var all = tweens.ToArray();
        foreach (var tween in all)
            action(tween);
        return all.Length;
    }
}
