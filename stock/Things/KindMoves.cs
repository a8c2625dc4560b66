/*
 * Gives a figure under construction the named animations of its kind: vehicle, animal, thing that
 * opens, or die. Each public method adds its clips to the builder it is handed, and private
 * helpers write the keys that several clips share. Rises are shares of the figure's height, so
 * large and small ones move alike. Clips for going on, such as "move" or "walk", end in the pose
 * they began with, so they can repeat without a jump.
 */
namespace Tovana.Stock;

/// <summary>How the kinds of things and animals move, each in its own way.</summary>
internal static class KindMoves
{
    /// <summary>
    /// One name serves for the part that moves, for the slot whose look changes and, in Opener, for
    /// the closed look itself.
    /// </summary>
    private const string Body = Rigs.Body;

    /// <summary>
    /// "up" ends three heights above the ground with a stretch of 1.05, and "down" begins just
    /// there, so one can follow the other; change both together.
    /// </summary>
    public static void Vehicle(SkeletonBuilder thing, float height) => thing
        .Animation("idle", 1, m => m.MoveY(Body, (0, 0), (0.25f, height * 0.012f), (0.5f, 0), (0.75f, height * 0.012f), (1, 0)))
        .Animation("move", 0.6f, m => m.MoveY(Body, (0, 0), (0.15f, height * 0.05f), (0.3f, 0), (0.45f, height * 0.03f), (0.6f, 0)).Turn(Body, (0, 2), (0.3f, -1), (0.6f, 2)))
        .Animation("back", 0.6f, m => m.MoveY(Body, (0, 0), (0.15f, height * 0.03f), (0.3f, 0), (0.6f, 0)).Turn(Body, (0, -2), (0.3f, 1), (0.6f, -2)))
        .Animation("stop", 0.7f, static m => m.Turn(Body, (0, 0), (0.15f, -7), (0.4f, 3), (0.7f, 0)).ScaleX(Body, (0, 1), (0.15f, 0.93f), (0.4f, 1.03f), (0.7f, 1)))
        .Animation("up", 1.2f, m => m.MoveY(Body, (0, 0), (0.2f, -height * 0.05f, Ease.InQuad), (1.2f, height * 3)).Stretch(Body, (0, 1), (0.2f, 0.85f), (0.5f, 1.12f), (1.2f, 1.05f)))
        .Animation("down", 1.2f, m => m.MoveY(Body, (0, height * 3, Ease.OutQuad), (1, 0), (1.2f, 0)).Stretch(Body, (0, 1.05f), (0.95f, 1), (1.05f, 0.85f), (1.2f, 1)));

    /// <summary>An animal that is one picture goes, swims and flies by how it leans, hops and squeezes.</summary>
    public static void Animal(SkeletonBuilder thing, float height) => thing
        .Animation("idle", 2, static m => m.Stretch(Body, (0, 1), (1, 1.025f), (2, 1)).Turn(Body, (0, 0), (1.4f, 0), (1.55f, 2), (1.75f, 0), (2, 0)))
        .Animation("walk", 0.8f, m => Trot(m, height * 0.05f, 4))
        .Animation("run", 0.6f, m => Trot(m, height * 0.14f, 9))
        .Animation("swim", 0.8f, m => Float(m, height * 0.04f, 4).ScaleX(Body, (0, 1), (0.2f, 0.93f), (0.4f, 1), (0.6f, 0.93f), (0.8f, 1)))
        .Animation("fly", 0.6f, m => m.MoveY(Body, (0, height * 0.3f), (0.3f, height * 0.45f), (0.6f, height * 0.3f)).Stretch(Body, (0, 1.1f), (0.3f, 0.9f), (0.6f, 1.1f)))
        .Animation("land", 0.8f, m => m.MoveY(Body, (0, height * 1.5f, Ease.InOutSine), (0.55f, 0), (0.8f, 0)).Stretch(Body, (0, 1), (0.52f, 1.05f), (0.62f, 0.82f), (0.8f, 1)))
        .Animation("eat", 1.2f, static m => m.Turn(Body, (0, 0), (0.3f, -12), (0.5f, -8), (0.7f, -12), (0.9f, -8), (1.2f, 0)))
        .Animation("caught", 0.8f, static m => m.Turn(Body, (0, 80), (0.2f, 98), (0.4f, 80), (0.6f, 98), (0.8f, 80)))
        .Animation("sit", 1.6f, static m => m.Turn(Body, (0, 8), (0.8f, 9), (1.6f, 8)).Stretch(Body, (0, 0.94f), (0.8f, 0.96f), (1.6f, 0.94f)))
        .Animation("sleep", 2, static m => m.Stretch(Body, (0, 0.8f), (1, 0.85f), (2, 0.8f)));

    /// <summary>
    /// Needs a second look called "open" beside the one named by Body. "open" ends in the look that
    /// "opened" holds, and "close" in that of "closed".
    /// </summary>
    public static void Opener(SkeletonBuilder thing, float height) => thing
        .Animation("closed", 1, static m => m.Show(Body, (0, Body)))
        .Animation("opened", 1, static m => m.Show(Body, (0, "open")))
        .Animation("open", 0.7f, static m => Shut(m, Body, "open"))
        .Animation("close", 0.7f, static m => Shut(m, "open", Body));

    public static void Die(SkeletonBuilder thing, float height)
    {
        // Steps of 5 modulo 6 show each face once, as 1, 6, 5, 4, 3, 2; a repeat goes on with 1.
        thing.Animation("roll", 0.6f, m => Tumble(m, height, 1).Show(Body, [.. Enumerable.Range(0, 6).Select(static i => (i * 0.1f, $"{((i * 5) % 6) + 1}"))]));
        for (var value = 1; value <= 9; value++)
        {
            var end = $"{value}";
            // Only 1 to 6 pass by, and the wanted value comes at 0.8, just before the die touches
            // the ground at 0.84. For 3 they are 4, 3, 2, 1, 6, 5, 4, 3, then 3; for 7 the last
            // one passing is 1, then 7.
            thing.Animation($"roll_{value}stop", 1.2f, m => Tumble(m, height, 2).Show(
                Body, [.. Enumerable.Range(0, 8).Select(i => (i * 0.1f, $"{((i * 5 + value) % 6) + 1}")), (0.8f, end)]));
        }
    }

    /// <summary>Turns over in the air and lands flat.</summary>
    private static MovementBuilder Tumble(MovementBuilder m, float height, int turns) => m
        .Turn(Body, (0, 0, Ease.OutQuad), (m.Length, -360 * turns))
        .MoveY(Body, (0, 0, Ease.OutQuad), (m.Length * 0.35f, height * 0.9f, Ease.InQuad), (m.Length * 0.7f, 0, Ease.OutQuad), (m.Length * 0.85f, height * 0.2f, Ease.InQuad), (m.Length, 0));

    /// <summary>
    /// Two hops to one swing of the lean: a walk of 0.8 seconds at height 100 rises to 5 at 0.2 and
    /// 0.6, and leans from 4 to -4 and back.
    /// </summary>
    private static MovementBuilder Trot(MovementBuilder m, float lift, float lean) => m
        .MoveY(Body, (0, 0), (m.Length * 0.25f, lift), (m.Length * 0.5f, 0), (m.Length * 0.75f, lift), (m.Length, 0))
        .Turn(Body, (0, lean), (m.Length * 0.5f, -lean), (m.Length, lean));

    /// <summary>
    /// One slow rise in each round, with the lean turning over at the top, where Trot would hop
    /// twice.
    /// </summary>
    private static MovementBuilder Float(MovementBuilder m, float lift, float lean) => m
        .MoveY(Body, (0, 0), (m.Length / 2, lift), (m.Length, 0))
        .Turn(Body, (0, -lean), (m.Length / 2, lean), (m.Length, -lean));

    /// <summary>Gathers itself, and springs into the other look.</summary>
    private static void Shut(MovementBuilder m, string before, string after) => m
        .Show(Body, (0, before), (0.2f, after))
        .Stretch(Body, (0, 1), (0.18f, 0.84f), (0.34f, 1.14f), (0.5f, 0.96f), (0.7f, 1));
}
