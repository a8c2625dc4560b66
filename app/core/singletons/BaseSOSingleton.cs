namespace Tovana.Common.Script.Common;

/// <summary>Marks a table of data of which there is one asset.</summary>
public abstract class BaseSOSingleton<T>;
