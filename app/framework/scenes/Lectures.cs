using System.Reflection;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>The lectures that came with the app, whatever their subject.</summary>
public static class Lectures
{
    public static IReadOnlyList<Lecture> All { get; } = Lecture.In(Directory
        .EnumerateFiles(AppContext.BaseDirectory, "Tovana.Contents.*.dll")
        .Select(static file => Assembly.Load(Path.GetFileNameWithoutExtension(file))));

    public static Lecture? Find(string code) => All.FirstOrDefault(lecture => lecture.Code.Equals(code, StringComparison.OrdinalIgnoreCase));
}
