/*
 * Gives a finished vehicle its named animations, choosing the motion by its Going. Vehicle.Make
 * calls AddTo once the bones and slots exist, since movements find them by name, and calls KeepUp
 * last and only for what hovers. Most driving animations pass through Go, which adds fire or
 * smoke, rotors and the vehicle's own extras before the motion itself. The helpers return the
 * builder they were given, so that callers can chain more keys.
 */
namespace Tovana.Stock;

/// <summary>How vehicles go, brake, and let people in.</summary>
internal static class VehicleMoves
{
    private const string Body = Rigs.Body, Frame = "frame", Door = "door";
    /// <summary>
    /// The share of its width that a door keeps while it stands open.
    /// </summary>
    private const float Ajar = 0.14f;

    public static void AddTo(SkeletonBuilder figure, Vehicle vehicle)
    {
        // Lifts are shares of the height, so taller vehicles move further; "up" ends at 2.5
        // heights, just where "down" begins.
        var height = vehicle.Size.Y;
        figure
            .Animation("idle", 1, m => _ = vehicle.Going switch
            {
                Going.Floats => Rock(m, height * 0.02f, 2),
                Going.Flies => Rock(m, height * 0.05f, 1.5f),
                Going.Hovers => Rock(m, height * 0.06f, 1),
                Going.Hangs => Rock(m, 0, 0),
                Going.Rises => m.Stretch(Frame, (0, 1), (0.5f, 1.008f), (1, 1)),
                _ => m.MoveY(Frame, (0, 0), (0.12f, 1.5f), (0.25f, 0), (0.37f, 1.5f), (0.5f, 0), (0.62f, 1.5f), (0.75f, 0), (0.87f, 1.5f), (1, 0)),
            })
            .Animation("move", 0.8f, m => Go(m, vehicle, 1))
            .Animation("walk", 0.8f, m => Go(m, vehicle, 1))
            // Pulled, or going on by itself: nothing burns.
            .Animation("roll", 0.8f, m => Go(m, vehicle, 1, burns: false))
            .Animation("run", 0.6f, m => Go(m, vehicle, 1).Turn(Frame, (0, 2), (0.6f, 2)))
            .Animation("back", 1, m => Go(m, vehicle, -1))
            .Animation("stop", 0.9f, m => Roll(m, vehicle, 0.5f, Ease.OutQuad).Turn(Frame, (0, 0), (0.25f, -5), (0.55f, 2.5f), (0.9f, 0)).MoveX(Frame, (0, 0), (0.25f, 7), (0.55f, -3), (0.9f, 0)))
            .Animation("up", 1.2f, m => Burn(m, vehicle).MoveY(Body, (0, 0), (0.25f, -height * 0.02f, Ease.InQuad), (1.2f, height * 2.5f)).Stretch(Frame, (0, 1), (0.25f, 0.93f), (0.5f, 1.05f), (1.2f, 1)))
            .Animation("down", 1.4f, m => Burn(m, vehicle).MoveY(Body, (0, height * 2.5f, Ease.OutQuad), (1.1f, 0), (1.4f, 0)).Stretch(Frame, (0, 1), (1.08f, 1.02f), (1.2f, 0.92f), (1.4f, 1)))
            .Animation("touch", 0.7f, m => m.Stretch(Frame, (0, 1), (0.12f, 0.9f), (0.3f, 1.07f), (0.48f, 0.97f), (0.7f, 1)));
        if (vehicle.Work is { } work)
            figure.Animation("work", Vehicle.WorkSeconds, work);
        // Only a vehicle with a door has the bone that Swing scales. Each animation starts at the
        // width where the one before it ended, 1 or Ajar, so they follow each other without a
        // jump.
        if (vehicle.Door is not null)
            figure.Animation("open", 0.8f, static m => Swing(m, (0, 1), (0.6f, Ajar), (0.8f, Ajar)))
                .Animation("opened", 1, static m => Swing(m, (0, Ajar), (1, Ajar)))
                .Animation("close", 0.8f, static m => Swing(m, (0, Ajar, Ease.InQuad), (0.5f, 1), (0.8f, 1)).Turn(Frame, (0, 0), (0.5f, 0), (0.58f, 0.8f), (0.7f, -0.4f), (0.8f, 0)))
                .Animation("closed", 1, static m => Swing(m, (0, 1), (1, 1)));
    }

    /// <summary>The rotors turn in all that it does, and are still when it is "off".</summary>
    public static void KeepUp(SkeletonBuilder figure, Vehicle vehicle)
    {
        // Reaches only the animations added so far, so it must run after all others are in. "off"
        // comes after the loop and therefore gets no spin.
        foreach (var movement in figure.Data.Animations)
            movement.Also(m => Spin(m, vehicle));
        figure.Animation("off", 1, static _ => { });
    }

    private static MovementBuilder Go(MovementBuilder m, Vehicle vehicle, int way, bool burns = true)
    {
        var (length, height) = (m.Length, vehicle.Size.Y);
        if (burns)
            Burn(m, vehicle);
        // What hovers gets its spin from KeepUp and would get it twice here.
        if (vehicle.Going != Going.Hovers)
            Spin(m, vehicle);
        vehicle.AlsoGoing?.Invoke(m);
        // Going forward, Rolls reads Wheels[0], so such a vehicle needs at least one wheel. The
        // distance is that wheel's circumference, about 220 for a radius of 35, to match its
        // single turn in Roll; backwards it is 0.
        return vehicle.Going switch
        {
            Going.Rolls => Roll(m, vehicle, way, Ease.Linear).Goes(Body, way > 0 ? MathF.Tau * vehicle.Wheels[0].Radius : 0).MoveY(Frame, (0, 0), (length * 0.2f, 4), (length * 0.45f, 0), (length * 0.7f, 3), (length, 0)).Turn(Frame, (0, way), (length * 0.5f, way * 0.2f), (length, way)),
            Going.Rises => m.MoveX(Frame, (0, -1.5f), (length * 0.25f, 1.5f), (length * 0.5f, -1.5f), (length * 0.75f, 1.5f), (length, -1.5f)),
            Going.Hangs => Rock(m, 0, 0),
            _ => Rock(m, height * 0.04f, 3),
        };
    }

    private static void Spin(MovementBuilder m, Vehicle vehicle)
    {
        const float HalfATurn = 0.13f;
        // An even number of steps makes the last key equal the first, so the loop closes: 0.8 /
        // 0.13 rounds to 6, which gives 12 steps and 13 keys. Adding i puts neighbouring rotors
        // one step apart. Length must be above 0.065, or there are no steps to divide by.
        var keys = 2 * (int)MathF.Round(m.Length / HalfATurn);
        for (var i = 0; i < vehicle.Rotors.Length; i++)
            m.ScaleX($"rotor{i + 1}", [.. Enumerable.Range(0, keys + 1).Select(key => new MotionKey(key * m.Length / keys, (key + i) % 2 == 0 ? 1 : 0.15f))]);
    }

    /// <summary>A large wheel turns once while smaller ones turn as often as they have to, in whole turns of their spokes.</summary>
    private static MovementBuilder Roll(MovementBuilder m, Vehicle vehicle, float turns, Ease ease)
    {
        for (var i = 0; i < vehicle.Wheels.Length; i++)
        {
            const float Spoke = 360f / VehicleParts.Spokes;
            // Rounding to whole spokes lets a wheel look the same at both ends of the loop. Beside
            // a first wheel of 46, one of 32 would need 517.5 degrees, which then goes to the
            // nearest multiple of Spoke.
            var turn = MathF.Round(360 * turns * vehicle.Wheels[0].Radius / vehicle.Wheels[i].Radius / Spoke) * Spoke;
            m.Turn($"wheel{i + 1}", (0, 0, ease), (m.Length, -turn));
        }
        return m;
    }

    private static MovementBuilder Rock(MovementBuilder m, float lift, float lean) => m
        .MoveY(Frame, (0, 0), (m.Length / 2, lift), (m.Length, 0)).Turn(Frame, (0, -lean), (m.Length / 2, lean), (m.Length, -lean));

    /// <summary>Fire flickers; smoke rises, grows and fades.</summary>
    private static MovementBuilder Burn(MovementBuilder m, Vehicle vehicle)
    {
        // Without an exhaust there is no such bone or slot to move.
        if (vehicle.Exhaust is null)
            return m;
        // Make leaves this slot empty, so each burning movement has to show the flame or smoke
        // itself.
        m.Show("exhaust", (0, "exhaust"));
        if (vehicle.Going == Going.Rises)
            return m.ScaleY("exhaust", [.. Enumerable.Range(0, 9).Select(i => new MotionKey(i * m.Length / 8, i % 2 == 0 ? 1 : 0.72f))]);
        // The puff has faded to 0 by the end, which hides its jump back to the start.
        return m.MoveY("exhaust", (0, 0, Ease.Linear), (m.Length, 70)).MoveX("exhaust", (0, 0, Ease.Linear), (m.Length, -60)).Scale("exhaust", (0, 0.3f), (m.Length, 1.2f)).Fade("exhaust", (0, 0.9f), (m.Length * 0.5f, 0.7f), (m.Length, 0));
    }

    /// <summary>Doors open towards the child, on their front edge.</summary>
    private static MovementBuilder Swing(MovementBuilder m, params MotionKey[] keys) => m.ScaleX(Door, keys);
}
