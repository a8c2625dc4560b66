namespace Tovana.Common.Script.Global;

/// <summary>Versions of what the app plays.</summary>
public static class AppVersion
{
    public static string VideoVersion => "1.0.0.1";
}
