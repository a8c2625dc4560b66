namespace Tovana.Common.Script.Manager.API;

/// <summary>Says which host the app runs in: adds its binding to the manager's node.</summary>
public sealed record HostBinding(Func<Node, AbstractNativeAPI> AddTo);
