namespace Tovana.SchoolDebug.Panel;

/// <summary>Something to try by one button. The panel makes way for it, unless it only switches something on and off.</summary>
internal sealed record Case(string Name, Action Try, Func<bool>? IsOn = null);
