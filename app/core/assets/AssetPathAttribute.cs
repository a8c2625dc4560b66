namespace Tovana.Common.Script.Common;

/// <summary>Where the one asset of a class is edited.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class AssetPathAttribute(string path) : Attribute
{
    public string Path { get; } = path;
}
