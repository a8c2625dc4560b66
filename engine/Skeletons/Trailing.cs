namespace Tovana.Engine;

/// <summary>Makes loose parts swing after what carries them, as a weight on a spring would.</summary>
internal static class Trailing
{
    private const float Rate = 30, Damping = 0.28f, MostRadians = 0.9f;
    private const int Substeps = 4;

    /// <param name="tip">From the bone's joint to where its weight is.</param>
    /// <param name="swings">How often it would swing in a second by itself.</param>
    public static MotionKey[] Keys(SkeletonData data, Movement movement, int bone, Vector2 tip, float swings)
    {
        var count = Math.Max(2, (int)MathF.Ceiling(movement.Length * Rate));
        var step = movement.Length / count;
        var joints = Joints(data, movement, bone, count, step);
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
    private static (Vector2 Place, float Turn)[] Joints(SkeletonData data, Movement movement, int bone, int count, float step)
    {
        var joints = new (Vector2 Place, float Turn)[count + 1];
        var pose = new BonePose[data.Bones.Count];
        for (var i = 0; i <= count; i++)
        {
            for (var b = 0; b < pose.Length; b++)
                pose[b] = data.Bones[b].Rest;
            movement.Write(data, pose, i * step);
            var (place, turn) = (new Vector2(pose[bone].X, pose[bone].Y), 0f);
            for (var parent = data.Bones[bone].Parent; parent >= 0; parent = data.Bones[parent].Parent)
            {
                place = Vector2.Transform(place, pose[parent].Matrix);
                turn += pose[parent].Turn * MathF.PI / 180;
            }
            joints[i] = (place, turn);
        }
        return joints;
    }
}
