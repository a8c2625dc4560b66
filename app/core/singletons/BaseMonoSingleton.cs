namespace Tovana.Common.Script.Common;

/// <summary>What all singletons that live on a node share.</summary>
public abstract class BaseMonoSingleton : Component;
