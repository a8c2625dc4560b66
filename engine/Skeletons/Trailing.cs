namespace Tovana.Engine;

/// <summary>Makes loose parts swing after what carries them, as a weight on a spring would.</summary>
internal static class Trailing
{
    private const float Rate = 30, Damping = 0.28f, MostRadians = 0.9f;
    private const int Substeps = 4;

    /// <param name="tip">From the bone's joint to where its weight is.</param>
    /// <param name="swings">How often it would swing in a second by itself.</param>
    public static MotionKey[] Keys(SkeletonData data, List<BoneTrack> tracks, float length, int bone, Vector2 tip, float swings)
    {
        var count = Math.Max(2, (int)MathF.Ceiling(length * Rate));
        var step = length / count;
        var joints = Joints(data, tracks, bone, count, step);
        var keys = new MotionKey[count + 1];
        var (turn, speed, pull) = (0f, 0f, MathF.Tau * swings);
        // The first pass only brings it into swing, so that a loop ends as it begins.
        for (var pass = 0; pass < 2; pass++)
            for (var i = 0; i <= count; i++)
            {
                keys[i] = new MotionKey(i * step, turn * 180 / MathF.PI, Ease.Linear);
                if (i == count)
                    break;
                var (before, now, after) = (joints[Math.Max(0, i - 1)], joints[i], joints[i + 1]);
                var push = (after.Place - (2 * now.Place) + before.Place) / (step * step);
                var whirl = (after.Turn - (2 * now.Turn) + before.Turn) / (step * step);
                var arm = Vector2.Transform(tip, Matrix3x2.CreateRotation(now.Turn + turn));
                var force = -whirl - (((arm.X * push.Y) - (arm.Y * push.X)) / arm.LengthSquared());
                for (var part = 0; part < Substeps; part++)
                {
                    speed += (force - (pull * pull * turn) - (2 * Damping * pull * speed)) * step / Substeps;
                    turn = Math.Clamp(turn + (speed * step / Substeps), -MostRadians, MostRadians);
                }
            }
        return keys;
    }

    /// <summary>Where the joint is at each moment, and how its parent is turned.</summary>
    private static (Vector2 Place, float Turn)[] Joints(SkeletonData data, List<BoneTrack> tracks, int bone, int count, float step)
    {
        var joints = new (Vector2 Place, float Turn)[count + 1];
        var rest = data.Bones[bone].Rest;
        Array.Fill(joints, (new Vector2(rest.X, rest.Y), 0));
        for (var parent = data.Bones[bone].Parent; parent >= 0; parent = data.Bones[parent].Parent)
        {
            var its = tracks.FindAll(track => track.Bone == parent);
            for (var i = 0; i <= count; i++)
            {
                var pose = data.Bones[parent].Rest;
                foreach (var track in its)
                    track.Write(ref pose, data.Bones[parent].Rest, i * step);
                joints[i] = (Vector2.Transform(joints[i].Place, pose.Matrix), joints[i].Turn + (pose.Turn * MathF.PI / 180));
            }
        }
        return joints;
    }
}
