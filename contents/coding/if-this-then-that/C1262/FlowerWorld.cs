namespace Tovana.Contents.Coding.C1262;

/// <summary>Sunflowers grow out of the ground.</summary>
public sealed class FlowerWorld : ToyWorld
{
    private const float Height = 300, GrowSeconds = 1;

    protected override float TouchSize => 230;

    /// <summary>Until somebody picks it.</summary>
    protected override float Stays => float.PositiveInfinity;

    protected override Node Make()
    {
        // Those that are nearer stand before the others.
        var depth = Game.Random.Range(0, 10);
        var toy = Node.Picture(Pictures.Get("sunflower"), new(Game.Random.Range(-HalfWidth + 80, HalfWidth - 80), -20 - (depth * 26)), Height, ThingOrder + depth).Node;
        toy.PopUp(GrowSeconds, from: 0.42f);
        return toy;
    }
}
