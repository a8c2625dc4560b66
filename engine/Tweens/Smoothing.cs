namespace Tovana.Engine;

/// <summary>Follows a goal that may move: fast while it is far, softly when it comes near, and never past it.</summary>
public static class Smoothing
{
    /// <summary>One step towards the goal. Keep the velocity from step to step.</summary>
    /// <param name="time">About how many seconds it takes to arrive.</param>
    /// <param name="step">The seconds since the last step.</param>
    /// <param name="fastest">The highest speed in units per second.</param>
    public static Vector3 Step(Vector3 from, Vector3 goal, ref Vector3 velocity, float time, float step, float fastest = float.PositiveInfinity)
    {
        if (step <= 0)
            return from;
        var way = from - goal;
        var longest = fastest * time;
        if (way.Length() > longest)
            way *= longest / way.Length();
        // A spring that is damped just so much that it does not swing.
        var stiffness = 2 / MathF.Max(time, 0.0001f);
        var decay = MathF.Exp(-stiffness * step);
        var push = velocity + (stiffness * way);
        var place = from - way + ((way + (push * step)) * decay);
        velocity = (velocity - (stiffness * step * push)) * decay;
        if (Vector3.Dot(goal - from, place - goal) <= 0)
            return place;
        velocity = Vector3.Zero;
        return goal;
    }

    public static Vector2 Step(Vector2 from, Vector2 goal, ref Vector2 velocity, float time, float step, float fastest = float.PositiveInfinity)
    {
        var moving = new Vector3(velocity, 0);
        var place = Step(new Vector3(from, 0), new Vector3(goal, 0), ref moving, time, step, fastest);
        velocity = new Vector2(moving.X, moving.Y);
        return new Vector2(place.X, place.Y);
    }

    public static float Step(float from, float goal, ref float velocity, float time, float step, float fastest = float.PositiveInfinity)
    {
        var moving = new Vector3(velocity, 0, 0);
        var place = Step(new Vector3(from, 0, 0), new Vector3(goal, 0, 0), ref moving, time, step, fastest);
        velocity = moving.X;
        return place.X;
    }
}
