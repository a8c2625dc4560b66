namespace Tovana.Modules.Schools;

/// <summary>A bubble with a number to choose.</summary>
public sealed class NumberBubble : Component
{
    public int number;
}
