namespace Tovana.Bench;

/// <summary>How long everything is measured: at length, or so briefly that one only sees whether it still runs.</summary>
internal static class Effort
{
    public const string Briefly = "briefly";

    public static bool IsBrief { get; } = Environment.GetCommandLineArgs().Contains(Briefly);

    /// <summary>As many times as it takes for a figure that one can trust.</summary>
    public static int Times(int many) => IsBrief ? 1 : many;
}
