namespace Tovana.Modules.MakePath;

/// <summary>A lecture in which the child lays roads. It lends its sounds to all of them.</summary>
public abstract class PathScene : Lecture;
