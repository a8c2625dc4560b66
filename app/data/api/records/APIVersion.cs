using System.Runtime.CompilerServices;

namespace Tovana.Common.Script.Manager.API;

/// <summary>For each request the version of the records that the server expects.</summary>
public static class APIVersion
{
    private const string Current = "c15";

    public static string GetCurriculumAPI => Of();
    public static string PostCurriculumProgressAPI => Of();
    public static string GetOverallAPI => Of();
    public static string PostOverallProgressAPI => Of();
    public static string GetOverallSubCategoryAPI => Of();

    /// <summary>Whoever tries a server asks it for another version, until the app ends. An empty one stands for the usual.</summary>
    /// <param name="request">The name of one of the properties.</param>
    /// <param name="version">What the server is told.</param>
    public static void Try(string request, string version) => Game.Current.Services.Get<Tried>().Versions[request] = version;

    private static string Of([CallerMemberName] string request = "") =>
        Game.Current.Services.Find<Tried>()?.Versions.GetValueOrDefault(request) is { Length: > 0 } version ? version : Current;

    private sealed class Tried
    {
        public Dictionary<string, string> Versions { get; } = [];
    }
}
