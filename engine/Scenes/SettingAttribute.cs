namespace Tovana.Engine;

/// <summary>Marks a private field or property as a setting of the scene: copies of a node take it along, as they do all public ones.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class SettingAttribute : Attribute;
