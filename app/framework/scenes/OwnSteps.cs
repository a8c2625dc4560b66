using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>For lectures that have a sound of their own for somebody's steps.</summary>
public static class OwnSteps
{
    /// <summary>Goes there, looks where it goes, and rests. The sound is heard all the way.</summary>
    /// <param name="to">In the world, not in its parent.</param>
    /// <param name="seconds">Only where something else has to keep step with it.</param>
    public static async Task Go(this SkeletonRenderer figure, Vector3 to, Gait gait, string steps, CancellationToken token, float? seconds = null)
    {
        var sound = SoundLoader.PlaySfxLoopFromKey(steps);
        try
        {
            await figure.Go(to, gait, token, seconds, isHeard: false);
        }
        finally
        {
            sound?.Destroy();
        }
    }

    /// <summary>The same by a distance along the ground; below 0 it goes to the left.</summary>
    public static Task GoBy(this SkeletonRenderer figure, float way, Gait gait, string steps, CancellationToken token, float? seconds = null) =>
        figure.Go(figure.Node.Position + new Vector3(way, 0, 0), gait, steps, token, seconds);
}
