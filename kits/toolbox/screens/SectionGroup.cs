namespace Tovana.Modules.Contents.Sections;

/// <summary>Shares the width of the screen equally among columns, each with a mask or a ground, and what is seen before it.</summary>
public sealed class SectionGroup : Component
{
    /// <summary>One unit wide each, and in the order of the sections.</summary>
    public List<Node> Masks { get; } = [];

    public List<Node> Sections { get; } = [];

    protected override void OnStart()
    {
        var width = Game.Screen.Width / Math.Max(1, Masks.Count);
        var x = (width - Game.Screen.Width) / 2;
        foreach (var (mask, section) in Masks.Zip(Sections))
        {
            mask.LocalScale = mask.LocalScale with { X = width };
            mask.ExSetLocalPositionX(x);
            section.ExSetLocalPositionX(x);
            x += width;
        }
    }
}
