namespace Tovana.Engine;

/// <summary>Gives the hooks of a class their turn in the frame: lower numbers run first, all others have 0.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class UpdateOrderAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}
