namespace Tovana.Modules.Gardening;

/// <summary>What makes a plant grow, or eats of it.</summary>
public enum HelpKind
{
    Water,
    PlantFood,
    Sun,
    Pest,
}
