namespace Tovana.Common.Script.Common;

/// <summary>The address of the one asset that there is of a class.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class AddressableKeyAttribute(string path) : Attribute
{
    public string Path { get; } = path;
}
