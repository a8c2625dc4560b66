namespace Tovana.Common.Script.Global;

/// <summary>Tells where a profile's content lies.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ProfileAttribute(EBundleLocation location) : Attribute
{
    public EBundleLocation Location { get; } = location;
}
