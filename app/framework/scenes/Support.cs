namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A post or a rope: it carries a thing, and isn't what a child takes hold of.</summary>
public sealed class Support : Component;
