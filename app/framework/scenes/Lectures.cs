using System.Reflection;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>The lectures that came with the app, whatever their subject, by their codes.</summary>
public static class Lectures
{
    /// <summary>The build writes their list into the program.</summary>
    public static IReadOnlyList<Lecture> All { get; } =
        Assembly.GetEntryAssembly()?.GetType("Tovana.BuiltLectures") is { } list ? (IReadOnlyList<Lecture>)Activator.CreateInstance(list)! : [];

    public static Lecture? Find(string code) => All.FirstOrDefault(lecture => lecture.Code.Equals(code, StringComparison.OrdinalIgnoreCase));
}
