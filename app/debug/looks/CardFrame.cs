using Tovana.Stock;

namespace Tovana.SchoolDebug.Looks;

/// <summary>
/// Finds the part of the screen that makes a good card: the thing that the lecture is about, large, with a friend beside it, and nothing cut in two.
/// Whatever else is there is seen whole or not at all.
/// </summary>
/// <param name="sight">The whole screen.</param>
/// <param name="subject">What the lecture is about; null where one only looks on.</param>
/// <param name="friends">All who have a face.</param>
/// <param name="others">All else that would look odd if only a part of it were seen.</param>
public sealed class CardFrame(Rect sight, Rect? subject, IReadOnlyList<Rect> friends, IReadOnlyList<CardFrame.Thing> others)
{
    /// <summary>Something that is seen whole or not at all.</summary>
    /// <param name="Loss">What it costs to cut it.</param>
    /// <param name="Gain">What it is worth to show it.</param>
    public readonly record struct Thing(Rect Area, float Loss, float Gain = 0);

    private const float Shape = (float)LecturePictures.Width / LecturePictures.Height;

    /// <summary>The height of the smallest frame: only for a small thing one has to come nearer than usual.</summary>
    private const float Nearest = 260, Usual = 400, RoomAroundThing = 1.6f;

    /// <summary>So much larger is the next frame that is tried, so far from the last one.</summary>
    private const float Growth = 1.09f, Step = 26;

    /// <summary>The room around the thing, and how much of anything may be missing without being missed.</summary>
    private const float Margin = 22, Tolerance = 0.04f;

    /// <summary>The share of the card's height or width that a thing and a friend fill at best.</summary>
    private const float LargeThing = 0.35f, LargeFriend = 0.5f;

    /// <summary>Head and shoulders make a portrait; a face without its top makes none.</summary>
    private const float Portrait = 0.6f;

    private const float WorthOfThing = 1.5f, WorthOfFriend = 0.75f, WorthOfSecond = 0.2f, LossOfFace = 1, LossOfBody = 0.12f, LossOfSubject = 5, LossOfMiddle = 0.5f, LossOfDistance = 0.3f, SmallestGain = 0.15f, MostGain = 1.5f;

    private readonly Rect? _subject = subject?.Grow(Margin).Common(sight);
    private readonly Thing[] _things =
    [
        .. others.Select(thing => thing with { Area = thing.Area.Common(sight) }),
        .. friends.Select(friend => new Thing(PortraitOf(friend).Common(sight), LossOfFace)),
        .. friends.Select(friend => new Thing(friend.Common(sight), LossOfBody)),
    ];

    /// <summary>The best part of the screen, and how good it is: some 2.5 is as good as it gets.</summary>
    public (Rect Area, float Worth) Find()
    {
        var best = (Area: sight, Worth: float.MinValue);
        for (var height = Math.Clamp((_subject?.Height ?? Usual) * RoomAroundThing, Nearest, Usual); ; height = MathF.Min(height * Growth, sight.Height))
        {
            var width = MathF.Min(sight.Width, height * Shape);
            for (var x = 0f; x <= sight.Width - width; x += Step)
                for (var y = 0f; y <= sight.Height - height; y += Step)
                {
                    var area = new Rect(x, y, width, height);
                    if (WorthOf(area, best.Worth) is var worth && worth > best.Worth)
                        best = (area, worth);
                }
            if (height >= sight.Height)
                return best;
        }
    }

    private static Rect PortraitOf(Rect friend) => friend with { Y = friend.Top - (friend.Height * Portrait), Height = friend.Height * Portrait };

    /// <summary>How much of it lies in the frame, from 0 to 1.</summary>
    private static float ShareIn(Rect frame, Rect thing) => thing.Common(frame) is var seen && thing is { Width: > 0, Height: > 0 } ? seen.Width * seen.Height / (thing.Width * thing.Height) : 0;

    private float WorthOf(Rect frame, float least)
    {
        var (worth, middle, count) = (-LossOfDistance * frame.Height / sight.Height, Vector2.Zero, 0);
        if (_subject is { } thing)
        {
            worth += WorthOfThing * MathF.Min(1, MathF.Max(thing.Height / frame.Height, thing.Width / frame.Width) / LargeThing) - (LossOfSubject * (1 - ShareIn(frame, thing)));
            (middle, count) = (thing.Center, 1);
        }
        var (first, second) = (0f, 0f);
        foreach (var friend in friends)
            if (ShareIn(frame, PortraitOf(friend)) > 1 - Tolerance)
            {
                var size = MathF.Min(1, friend.Height / frame.Height / LargeFriend);
                (first, second) = size > first ? (size, first) : (first, MathF.Max(second, size));
                (middle, count) = (middle + friend.Center, count + 1);
            }
        worth += (first * WorthOfFriend) + (second * WorthOfSecond);
        if (count > 0)
            worth -= LossOfMiddle * MathF.Abs((middle.X / count) - frame.Center.X) / frame.Width;
        // All that may still come of it.
        if (worth + MostGain < least)
            return worth;
        var gain = 0f;
        foreach (var other in _things)
        {
            var share = ShareIn(frame, other.Area);
            if (share > 1 - Tolerance)
                gain += other.Gain * MathF.Min(1, other.Area.Height / frame.Height / SmallestGain);
            else if (share > Tolerance)
                worth -= other.Loss * (0.5f + MathF.Min(share, 1 - share));
        }
        return worth + MathF.Min(MostGain, gain);
    }
}
