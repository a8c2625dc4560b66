namespace Tovana.Modules.Common.Fennik;

/// <summary>Stands on a stage of another kit that has sounds of its own: <c>stage.Node.Add&lt;NoMusic&gt;()</c>. No music plays there.</summary>
public sealed class NoMusic : Component;
