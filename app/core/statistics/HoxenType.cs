namespace Tovana.Common.Script.Global.Hoxen;

/// <summary>The events that are always told the same way.</summary>
public static class HoxenType
{
    public const string Splash = "Splash", ParentMain = "ParentMain";
}
