namespace Tovana.SchoolDebug.Robot;

/// <summary>Nothing in the lecture has changed for too long.</summary>
public sealed class StuckException(string what) : Exception(what);
