/*
 * Turns the rain of MS401 into a lake scene by overriding its world, the size in hand and the
 * counting of landed drops, while the course of the game is inherited.
 */
using Tovana.Contents.Math.MS401;

namespace Tovana.Contents.Math.MS601;

/// <summary>Rain on a lake, where points and lines have names.</summary>
public sealed class MS601Scene : MS401Scene
{
    protected override bool CountsLandedDrops => true;

    protected override float SizeInHand => 1.25f;

    /// <summary>
    /// Made at the first read and then kept, so later reads get the same world.
    /// </summary>
    protected override RainWorld World => field ??= new(
        Grounds.Lake,
        [Color.Rgb(0x8C8FE0), Color.Rgb(0xF7B7C4), Color.Rgb(0xFFDFA8)],
        [(Form.Pentagon, Colors.Orange), (Form.Diamond, Colors.Green), (Form.HalfCircle, Colors.Purple), (Form.Heart, Colors.Red)],
        ["house", "automobile", "sailboat", "teapot"])
    {
        Story = ("Plop! A raindrop makes a point.", "Many points make a line.", "And lines make shapes!"),
    };
}
