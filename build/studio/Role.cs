using System.Globalization;

namespace Tovana.Build;

/// <summary>With which voice somebody speaks, how large the body is, which makes it lower or higher, and how fast.</summary>
internal sealed record Role(string Voice, float Size, float Tempo)
{
    public const string Model = "cast.onnx", VoiceEnding = ".bin";

    /// <summary>Everybody who is recorded. The narrator and the robot speak live.</summary>
    public static IReadOnlyDictionary<string, Role> Of { get; } = File.ReadLines(Path.Combine(AppContext.BaseDirectory, "cast.tsv")).Skip(1)
        .Select(static row => row.Split('\t'))
        .ToDictionary(static row => row[0], static row => new Role(row[1], float.Parse(row[2], CultureInfo.InvariantCulture), float.Parse(row[3], CultureInfo.InvariantCulture)));

    /// <summary>The files that this folder needs and doesn't have.</summary>
    public static string[] FilesMissingIn(string folder) =>
        [.. Of.Values.Select(static role => role.Voice + VoiceEnding).Distinct().Prepend(Model).Where(file => !File.Exists(Path.Combine(folder, file)))];
}
