namespace Tovana.Modules.Common.Fennik;

/// <summary>How things come, swell and go in many games, and how some are picked by chance.</summary>
public static partial class Staticfunction_Fennik
{
    /// <summary>So many seconds never pass: for a hint that shall not come.</summary>
    public const float MaxGuideTime = 99999;

    private const float GrowingShare = 0.3f;

    /// <summary>Swells quickly and settles slowly.</summary>
    public static Tween TweenZeroDavi(Node thing, float size, float time, float delay = 0) => Swell(thing, 1, size, time, delay);

    public static Tween TweenBigZeroDavi(Node thing, float size, float time, float delay = 0) => TweenZeroDavi(thing, size, time, delay);

    /// <summary>Comes out of nothing, a little too large, and settles.</summary>
    public static Tween ShowTweenZeroDavi(Node thing, float size, float time) => Swell(thing, 0, size, time, 0);

    /// <summary>Falls into its size with a bounce.</summary>
    public static Tween ShowTweenDownSmash(Node thing) => Settle(thing, 1.2f, 0.5f, Ease.OutBounce);

    public static Tween ShowTweenBigShow(Node thing) => Settle(thing, 1.5f, 0.25f, Ease.Linear);

    /// <summary>Wobbles into its size.</summary>
    public static Tween ShowTweenChopChop(Node thing, float size, float time) => Settle(thing, size, time, Ease.OutElastic);

    public static Tween ShowZeroToOne(Node thing, float time) => Settle(thing, 0, time, Ease.OutCirc);

    /// <summary>Shrinks to nothing.</summary>
    public static Tween DisableTween(Node thing)
    {
        thing.Game.Tweens.Kill(thing);
        return thing.ScaleTo(0, 0.3f);
    }

    /// <summary>Swells twice, to be noticed.</summary>
    public static Tween GuideScaleYoYo(Node thing, float size) => thing.Pulse(size, 1, 2);

    /// <summary>Blinks softly, and is gone.</summary>
    public static Tween TweenAlpha(IColored image) => image.FadeTo(0, 0.5f).Ease(Ease.InOutCubic).BackAndForth(5);

    public static void DeactiveList(IEnumerable<Node?> things)
    {
        foreach (var thing in things)
            thing?.IsSwitchedOn = false;
    }

    /// <summary>So many different numbers between two, both of which may be among them.</summary>
    public static List<int> GetRandomCount(int min, int max, int count) => GetRandomItem([.. Enumerable.Range(min, max - min + 1)], count);

    /// <summary>So many different ones of a list, in any order.</summary>
    public static List<T> GetRandomItem<T>(IReadOnlyList<T> list, int count) => [.. Game.Current.Random.Shuffle(list).Take(count)];

    private static Tween Swell(Node thing, float from, float size, float time, float delay)
    {
        thing.Game.Tweens.Kill(thing);
        thing.LocalScale = new(from);
        return new Sequence(thing)
            .Then(thing.ScaleTo(size, time * GrowingShare).Ease(Ease.OutBack))
            .Wait(delay)
            .Then(thing.ScaleTo(1, time * (1 - GrowingShare)));
    }

    private static Tween Settle(Node thing, float from, float time, Ease ease)
    {
        thing.Game.Tweens.Kill(thing);
        thing.LocalScale = new(from);
        return thing.ScaleTo(1, time).Ease(ease);
    }
}
