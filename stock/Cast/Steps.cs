namespace Tovana.Stock;

/// <summary>Lets figures go where they are wanted.</summary>
public static class Steps
{
    /// <summary>The seconds in which somebody gets into its stride, and comes to a stop.</summary>
    private const float Gathering = 0.22f;

    /// <summary>The most that each of the two takes of a short way.</summary>
    private const float MostGathering = 0.4f;

    /// <summary>
    /// Goes there on its own feet, wings or fins: it looks where it goes, keeps its pace and can be heard. Then it rests, and looks ahead again.
    /// </summary>
    /// <param name="to">In the world, not in its parent.</param>
    /// <param name="seconds">Only where something else has to keep step with it.</param>
    /// <param name="isHeard">False where a lecture has a sound of its own for it.</param>
    public static async Task Go(this SkeletonRenderer figure, Vector3 to, Gait gait, CancellationToken token, float? seconds = null, bool isHeard = true)
    {
        var ahead = figure.Skeleton.ScaleX;
        var sound = isHeard ? figure.Sound(gait) : null;
        try
        {
            await figure.SetOff(to, gait, seconds).Finished(token);
        }
        finally
        {
            sound?.Destroy();
        }
        figure.Skeleton.ScaleX = ahead;
        if (figure.State.Current()?.Is(gait.Name()) == true)
            figure.State.Set(0, "idle", loop: true);
    }

    /// <summary>The same by a distance along the ground; below 0 it goes to the left.</summary>
    public static Task GoBy(this SkeletonRenderer figure, float way, Gait gait, CancellationToken token, float? seconds = null, bool isHeard = true) =>
        figure.Go(figure.Node.Position + new Vector3(way, 0, 0), gait, token, seconds, isHeard);

    /// <summary>Turns to where it goes, and is on its way. Whoever goes through a door or up a ladder needn't turn.</summary>
    internal static Tween SetOff(this SkeletonRenderer figure, Vector3 to, Gait gait, float? seconds = null)
    {
        var way = to - figure.Node.Position;
        if (MathF.Abs(way.X) > MathF.Abs(way.Y) / 2)
            figure.Skeleton.ScaleX = MathF.CopySign(1, way.X * figure.Node.Scale.X);
        figure.State.Set(0, gait.Name(), loop: true);
        // What keeps step with it goes evenly, so it does, too.
        if (seconds is { } given)
            return figure.Node.MoveTo(to, given).Ease(Ease.Linear);
        var needed = way.Length() / gait.Pace();
        return figure.Node.MoveTo(to, needed).Ease(Course(needed));
    }

    /// <summary>Nobody is at full speed at once, or stops dead. The way takes as long as at an even pace.</summary>
    private static Curve Course(float seconds)
    {
        var soft = MathF.Min(MostGathering, Gathering / MathF.Max(seconds, Gathering));
        var speed = 1 / (1 - soft);
        return new Curve(share => share < soft ? speed * share * share / (2 * soft)
            : share > 1 - soft ? 1 - (speed * (1 - share) * (1 - share) / (2 * soft))
            : speed * (share - (soft / 2)));
    }

    private static Node? Sound(this SkeletonRenderer figure, Gait gait)
    {
        if (figure.Data?.SoundOf(gait) is not { } effect)
            return null;
        var place = new Node("steps", figure.Node);
        Play().Forget();
        return place;

        async Task Play()
        {
            var clip = await place.Game.Services.Get<SoundStock>().Effect(effect);
            if (place.IsAlive)
                place.Add<SoundSource>(source => (source.Clip, source.Loop, source.Volume) = (clip, true, Gaits.Volume)).Play();
        }
    }
}
