namespace Tovana.Engine;

/// <summary>
/// Marks a private field or property as a setting of the scene: copies of a node take it along, as they do all public ones.
/// A public property needs it only when it passes its value on to a part of the component.
/// On a class of plain data it says that each component has a copy for itself.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class SettingAttribute : Attribute;
