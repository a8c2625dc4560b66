using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A hand that shows a number up to five, finger by finger.</summary>
public sealed class CountingHand : Component
{
    private const float Beat = 0.45f, BetweenFingers = 0.5f;

    /// <summary>Children raise the index finger first and the thumb last.</summary>
    private static readonly int[] s_order = [2, 3, 4, 5, 1];

    public SkeletonRenderer Figure { get; private set; } = null!;

    /// <summary>How many fingers are up.</summary>
    public int Count { get; private set; }

    internal static CountingHand Add(Node parent, int count, Vector2 at, float size, int order, bool isRight, Color sleeve)
    {
        var figure = parent.Figure(Things.FingerHand, at, size, order);
        // The child looks at its own palms: the thumbs are outside.
        figure.Skeleton.ScaleX = isRight ? -1 : 1;
        figure.Skeleton.FindSlot("sleeve")!.Color = sleeve;
        var hand = figure.Node.Add<CountingHand>();
        hand.Figure = figure;
        hand.Show(count);
        return hand;
    }

    /// <summary>Shows a number at once; 0 is a fist.</summary>
    public void Show(int count)
    {
        Count = count;
        for (var i = 0; i < s_order.Length; i++)
        {
            var entry = Play(i, i < count ? "up" : "down");
            (entry.MixDuration, entry.TrackTime) = (0, entry.Duration);
        }
    }

    /// <summary>Raises or folds one finger after the other, slowly enough to count along, and tells of each.</summary>
    public async Task Raise(int count, Action<int>? told = null)
    {
        var isUp = Count < count;
        // The next finger may be raised while this one still rises.
        for (var left = Math.Abs(count - Count); left > 0; left--)
        {
            Play(isUp ? Count : Count - 1, isUp ? "up" : "down");
            Count += isUp ? 1 : -1;
            told?.Invoke(Count);
            await Wait.Seconds(left == 1 ? Beat : Beat + BetweenFingers, Lifetime.Token);
        }
    }

    /// <summary>A bright edge says that it waits for a touch.</summary>
    public void Glow(bool isOn) => Figure.Skeleton.SetAttachment("glow", isOn ? "glow" : null);

    /// <summary>Lets all raised fingers wave.</summary>
    public void Wiggle()
    {
        for (var i = 0; i < Count; i++)
            Wiggle(i);
    }

    /// <summary>Lets one of the raised fingers wave, from 0, in the order in which they rise.</summary>
    public void Wiggle(int finger) => Play(finger, "wiggle");

    /// <summary>The tip of one of the raised fingers, from 0, in the order in which they rise.</summary>
    public Node Tip(int finger) => Figure.Bone($"tip{s_order[finger]}");

    private TrackEntry Play(int finger, string movement) => Figure.State.Set(s_order[finger], $"{movement}{s_order[finger]}");
}
