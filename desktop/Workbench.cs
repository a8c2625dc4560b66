using System.Reflection;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;

namespace Tovana.Desktop;

/// <summary>The scenes in which maintainers try the app. Families get a program without them.</summary>
public static class Workbench
{
    private const string Name = "Tovana.Workbench";

    public static IReadOnlyList<Lecture> Scenes { get; } = File.Exists(Path.Combine(AppContext.BaseDirectory, $"{Name}.dll")) ? Lecture.In(Assembly.Load(Name)) : [];

    public static bool Has(string code) => Scenes.Any(scene => scene.Code.Equals(code, StringComparison.OrdinalIgnoreCase));
}
